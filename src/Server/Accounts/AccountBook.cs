namespace Server;

/// <summary>Which player has tied their progress to which e-mail address, as <see cref="Accounts"/> keeps it.</summary>
public sealed class AccountBook(Database database)
{
    /// <summary>0 for nobody.</summary>
    public long Holder(string address) => database.First($"select user from accounts where email = {address}", row => row.Long(0));

    /// <summary>Empty for none.</summary>
    public string AddressOf(long player) => database.First($"select email from accounts where user = {player}", row => row.Text(0)) ?? "";

    /// <summary>The address has gone to another device or other progress since the player signed in with it. Who still has to choose between two isn't signed out.</summary>
    public bool HasLost(string address, long player) =>
        Holder(address) != player && !database.Any($"select 1 from codes where user = {player} and email = {address} and verified and offer > 0");

    /// <summary>Whoever had the address before has none any more.</summary>
    public void Keep(string address, long player) => database.Run($"insert or replace into accounts values ({address}, {player})");
}
