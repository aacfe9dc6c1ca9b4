import { ApiClient } from '../../core/ApiClient';
import { list } from '../../core/readers';
import { request, type Done } from '../../core/request';
import { VipPackage } from '../records';

/** The memberships on offer. */
export const getPackages = (...done: Done<VipPackage[]>) =>
  request(ApiClient.get('vip_packages'), list(VipPackage), ...done);
