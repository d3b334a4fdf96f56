namespace MapRoom.World;

public sealed class PassiveAbilitiesLocalizator(IInterpreter interpreter, IUnitsLocalizator units, IProvincesLocalizator provinces)
    : BaseObject, IPassiveAbilitiesLocalizator
{
    public string Localize(string descriptionId, IReadOnlyList<IPassiveAbilityEffect> effects)
    {
        var description = interpreter.Translate(descriptionId);
        for (var index = 0; index < effects.Count; index++)
            description = Fill(description, index, new AbilityValues(effects[index].parameters));
        return description;
    }

    private string Fill(string description, int effectIndex, AbilityValues values)
    {
        Put<int>("amount", Unsigned);
        Put<int>("min", Unsigned);
        Put<int>("max", Unsigned);
        Put<float>("factor", factor => Unsigned((int)MathF.Round((factor - 1) * 100))); // 0.4 reads "60% less"
        Put<TroopsUnitType>("unit_type", units.GetNameOfUnitsType);
        Put<ScienceTreeType>("science_tree", tree => Translate("science/ID_", tree, "_TREE"));
        Put<DiplomacyAction>("diplomacy_action", action => Translate("diplomacy/ID_", action, "_ACTION"));
        Put<ReadinessChangeAction>("readiness_action", action => Translate("battle/ID_GKV_", action, "_ACTION"));
        Put<int>("provinces", provinces.GetProvinceName);
        return description;

        void Put<T>(string key, Func<T, string> name) where T : struct
        {
            if (values.FindList<T>(key) is { } list)
                description = description.Fill($"[{key}{effectIndex.ToText()}]", string.Join(", ", list.Select(name)));
        }
    }

    /// <summary>The text itself says whether it is more or less.</summary>
    private static string Unsigned(int number) => Math.Abs(number).ToText();

    private string Translate(string prefix, Enum value, string suffix) =>
        interpreter.Translate(prefix + value.ToString().ToUpperInvariant() + suffix);
}
