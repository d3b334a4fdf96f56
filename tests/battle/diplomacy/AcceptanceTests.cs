using MapRoom.Tests.Kit;
using static MapRoom.World.DiplomacyAction;
using static MapRoom.Tests.Kit.Nation;

namespace MapRoom.Tests.Battle;

/// <summary>
/// The Reds weigh 200 (income 20, troops 30) and fight the Blues, who weigh 100 (no income, troops 10). The Greens weigh 50.
/// Sympathies: Red and Blue 0.5, Red and Green 0.2, Blue and Green 0.8.
/// </summary>
public sealed class AcceptanceTests : IDisposable
{
    private const double Margin = 0.00002;

    private readonly ScriptedRandom _dice = new();
    private readonly Dictionary<int, PlayerRankType> _ranks = [];
    private readonly SmallBattle _battle;
    private readonly DiplomacyAICalculator _calculator;

    public AcceptanceTests()
    {
        var plan = new SmallBattlePlan();
        plan.Assets["configs/sympathy/small"] = new CountriesSympathyConfig(
            [new(Red, Blue, 0.5f), new(Red, Green, 0.2f), new(Blue, Green, 0.8f)]);
        _battle = plan.Begin();
        _calculator = new DiplomacyAICalculator(_dice, Ratings(), _battle.Get<ICountriesRelationsProvider>(), Ranks());
        Load(plan.Config);
    }

    [Theory]
    [InlineData(OfferTruce, Blue, 2 * 0.2 * 0.5)]
    [InlineData(OfferPeace, Blue, 2 * 0.1 * 0.5)]
    [InlineData(AcceptTruce, Blue, 2 * 0.04 * 0.5 + 2 * 0.001)]
    [InlineData(AcceptPeace, Blue, 2 * 0.03 * 0.5 + 2 * 0.001)]
    [InlineData(OfferAlliance, Green, 4 * 0.15 * 0.2 - 0.5 * 0.001)]
    [InlineData(AcceptAlliance, Green, 4 * 0.06 * 0.2 - 0.5 * 0.001)]
    [InlineData(AcceptResources, Blue, 0.007 * (2 + 20))]
    [InlineData(AcceptDivisions, Blue, 0.009 * (2 + 3))]
    [InlineData(RequestResources, Blue, 0.08 * (0.5 + 0.05))]
    [InlineData(RequestDivisions, Blue, 0.05 * (0.5 + 1 / 3.0))]
    public void A_proposal_has_the_chance_of_its_formula(DiplomacyAction action, int countryId, double chance) =>
        AssertChance(chance, () => _calculator.CalculateAcceptionFor(countryId, action));

    [Theory]
    [InlineData(OfferAlliance, 6 * 0.15 * 0.2)]
    [InlineData(AlliesAcceptNewMember, 6 * 0.12 * 0.5)]
    public void A_user_with_allies_negotiates_with_the_weight_of_all(DiplomacyAction action, double chance)
    {
        _battle.Change(Red, Blue, CountriesRelations.Neutral);
        _battle.Change(Red, Blue, CountriesRelations.Ally);

        AssertChance(chance, () => _calculator.CalculateAcceptionFor(Green, action));
    }

    [Fact]
    public void Computer_players_stop_fighting_the_sooner_the_more_alike_they_are()
    {
        AssertChance(0.8 * 4 / (2 * 10), () => _calculator.CheckAICountriesStartTruce(Green, Blue, warDuration: 4));
        AssertChance(0.8, () => _calculator.CheckAICountriesStartPeace(Green, Blue));
    }

    [Fact]
    public void Lowered_sympathies_concern_only_the_user()
    {
        _calculator.DecreaseSympathyForPlayer(isLowered: true);

        AssertChance(2 * 0.2 * 0.4, () => _calculator.CalculateAcceptionFor(Blue, OfferTruce));
        AssertChance(0.8, () => _calculator.CheckAICountriesStartPeace(Green, Blue));
    }

    [Theory]
    [InlineData(OfferTruce)]
    [InlineData(AcceptPeace)]
    public void A_betrayed_country_never_talks_of_peace_again(DiplomacyAction action)
    {
        _battle.Change(Red, Blue, CountriesRelations.Truce, turns: 5);
        _battle.Change(Red, Blue, CountriesRelations.Enemy);
        _dice.Then(Negotiator.Yes);

        Assert.False(_calculator.CalculateAcceptionFor(Blue, action));
    }

    [Theory]
    [InlineData(PlayerRankType.Gegemon, PlayerRankType.GreatCountry, false)]
    [InlineData(PlayerRankType.Gegemon, PlayerRankType.SubGegemon, false)]
    [InlineData(PlayerRankType.SubGegemon, PlayerRankType.Gegemon, false)]
    [InlineData(PlayerRankType.SubGegemon, PlayerRankType.GreatCountry, true)]
    [InlineData(PlayerRankType.GreatCountry, PlayerRankType.Gegemon, true)]
    public void The_hegemon_and_his_rivals_never_ally(PlayerRankType user, PlayerRankType country, bool accepts)
    {
        _ranks[Red] = user;
        _ranks[Green] = country;
        _dice.Then(Negotiator.Yes);

        Assert.Equal(accepts, _calculator.CalculateAcceptionFor(Green, OfferAlliance));
    }

    public void Dispose() => _battle.Dispose();

    private IPlayersRatingCounter Ratings() => new Stub<IPlayersRatingCounter>()
        .Do(nameof(IPlayersRatingCounter.GetRatingFor), (int id) => id switch { Red => 200f, Blue => 100f, _ => 50f })
        .Do(nameof(IPlayersRatingCounter.GetResourcesIncomeFor), (int id) => id == Red ? 20 : -5)
        .Do(nameof(IPlayersRatingCounter.GetMillitaryPowerFor), (int id) => id == Red ? 30f : 10f).Object;

    private IPlayersRankCounter Ranks() =>
        new Stub<IPlayersRankCounter>().Do(nameof(IPlayersRankCounter.GetRankFor), (int id) => _ranks.GetValueOrDefault(id)).Object;

    private void Load(IBattleConfig config)
    {
        _battle.Get<IAsyncProcessor>().StartRoutine(
            _calculator.LoadData(_battle.Get<IAssetsContainer>(), config, _battle.Get<IDiplomacyBonusesRepository>()));
        _battle.RunFrames(5);
    }

    private void AssertChance(double chance, Func<bool> roll)
    {
        _dice.Then(chance - Margin, chance + Margin);
        Assert.Equal((true, false), (roll(), roll()));
    }
}
