const style = { flex: 1, border: 0 };

export const WebPage = ({ address }: { address: string }) => (
  <iframe src={address} title={address} style={style} allow="payment" />
);
