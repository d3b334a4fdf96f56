namespace MapRoom.Commands;

/// <summary>What changes the damage of a fight.</summary>
public sealed class DamageFactorsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IDamageModifier, ArmedProvinceDamageModifier>();
        container.Bind<ICombatDamageInfluence, CombatDamageInfluence>();
    }
}
