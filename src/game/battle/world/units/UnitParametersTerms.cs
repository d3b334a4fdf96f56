namespace MapRoom.World;

/// <summary>The terms of the parameters' names; aircraft have words of their own for some.</summary>
internal static class UnitParametersTerms
{
    public static string Of(TroopsParameters parameter, TroopsBranch branch) => (parameter, branch) switch
    {
        (TroopsParameters.SoftAttack, _) => "battle/ID_DIVISION_ATTACK_INFANTRY",
        (TroopsParameters.HardAttack, _) => "battle/ID_DIVISION_ATTACK_ARMORED",
        (TroopsParameters.AirAttack, _) => "battle/ID_DIVISION_ATTACK_AIR",
        (TroopsParameters.TacticAttack, TroopsBranch.Air) => "battle/ID_AIR_DIVISION_TACTIC_ATTACK",
        (TroopsParameters.TacticAttack, _) => "battle/ID_DIVISION_TACTIC_ATTACK",
        (TroopsParameters.NavyAttack, _) => "battle/ID_DIVISION_ATTACK_SHIPS",
        (TroopsParameters.GroundDef, _) => "battle/ID_DIVISION_DEFENSE",
        (TroopsParameters.AirDef, _) => "battle/ID_DIVISION_DEFENSE_AIR",
        (TroopsParameters.NavyDef, _) => "battle/ID_DIVISION_DEFENSE_SHIPS",
        (TroopsParameters.Range, TroopsBranch.Air) => "battle/ID_AIR_DIVISION_RANGE",
        (TroopsParameters.Range, _) => "battle/ID_DIVISION_RANGE",
        _ => throw new ArgumentOutOfRangeException(nameof(parameter), parameter, null),
    };
}
