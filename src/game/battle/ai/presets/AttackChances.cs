namespace MapRoom.Ai;

/// <summary>When a preset attacks.</summary>
/// <param name="toWin">By the superiority over the defenders.</param>
/// <param name="shareToStay">The least strength, as a share of the enemies around, who could throw the attackers out again.</param>
public sealed record AttackChances(SuperiorityChances toWin, float shareToStay)
{
    /// <summary>The chances, an ampersand and the share in percent: "100:200,200:;40,100&amp;70". No share means 0.</summary>
    public static AttackChances Parse(string text)
    {
        var parts = text.Split('&');
        return new AttackChances(
            SuperiorityChances.Parse(parts[0]), parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) / 100f : 0);
    }
}
