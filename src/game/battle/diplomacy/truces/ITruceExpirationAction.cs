namespace MapRoom.Diplomacy;

public delegate void TruceExpiredDelegate(int countryId1, int countryId2);

public interface ITruceExpirationAction
{
    /// <summary>A truce ran out; a truce broken or ended by peace is not reported.</summary>
    event TruceExpiredDelegate OnTruceExpired;
}
