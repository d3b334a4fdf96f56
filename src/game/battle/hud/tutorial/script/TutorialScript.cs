namespace MapRoom.Hud;

/// <summary>The steps of the tutorial, in their order.</summary>
public sealed record TutorialScript(TutorialStepSettings[] steps)
{
    public const string Address = "prefabs/start_battle_tutorial";

    /// <summary>Parses the settings of an input handler, a condition or a highlight.</summary>
    public static T Parse<T>(string settings) => Json.Parse<T>(settings, $"{Address}.json");
}
