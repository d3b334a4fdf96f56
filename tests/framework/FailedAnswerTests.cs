/*
 * Makes one step behind a window throw and checks that the caller still gets its closing callback,
 * since a missing one would leave the replay waiting. Real controllers and selectors run against
 * stubbed views and models; ScriptedWindows hands out the views a test has added, and Raise plays
 * the user's click. Most tests count the callbacks in _ends and expect exactly one, because a
 * second would be as wrong as none.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

/// <summary>The replay waits for the answer to each of these windows.</summary>
public sealed class FailedAnswerTests : IDisposable
{
    private static readonly Action Throw = () => throw new InvalidOperationException("answer");

    private readonly LoggedErrors _errors = new();
    private readonly ScriptedWindows _windows = new();
    private readonly Stub<INotificationsController> _results = new();
    /// <summary>
    /// xUnit creates a new instance for each test case, so the count starts at zero every time.
    /// </summary>
    private int _ends;

    [Theory]
    [InlineData(nameof(IDiplomacyOfferView.OnOfferAccepted))]
    [InlineData(nameof(IDiplomacyOfferView.OnOfferRefused))]
    public void An_offer_does_not_keep_its_window_open(string answer)
    {
        var view = new Stub<IDiplomacyOfferView>();
        // The view has to be added before Show, which asks for it.
        _windows.Add(view.Object);
        var model = new Stub<IDiplomacyAIOfferModel>().With(nameof(IDiplomacyAIOfferModel.totalOffersAmount), 1)
            .Do(nameof(IDiplomacyAIOfferModel.AcceptOffer), Throw).Do(nameof(IDiplomacyAIOfferModel.RefuseOffer), Throw);
        new DiplomacyAIOfferController(_windows, model.Object).Show(() => _ends++);

        view.Raise(answer);

        // Close must be the last call on the view, after the model has thrown, and the end must be
        // told once.
        Assert.Equal((nameof(IDiplomacyOfferView.Close), 1), (view.Calls[^1], _ends));
    }

    [Fact]
    public void A_window_that_cannot_be_filled_is_not_waited_for()
    {
        // The failure comes while the window is being filled, before there is anything the user
        // could close.
        _windows.Add(new Stub<INotificationsView>().Do(nameof(INotificationsView.FillWith), Throw).Object);

        new NotificationsController(_windows).Show([new NotificationUIInfo("header", "text")], readNotification: null, () => _ends++);

        Assert.Equal(1, _ends);
    }

    [Fact]
    public void A_window_whose_buttons_cannot_be_connected_is_never_opened()
    {
        _windows.Add(new Stub<INotificationsView>().Object);
        using var window = new LazyWindow<INotificationsView>(_windows, "window", _ => Throw());

        // The second attempt shows that a failed window is not kept as if it were ready: it has to
        // fail again and call otherwise again.
        for (var attempt = 0; attempt < 2; attempt++)
            window.Use(_ => Assert.Fail("It was opened"), otherwise: () => _ends++);

        Assert.Equal(2, _ends);
    }

    [Fact]
    public void A_choice_in_an_event_needs_no_result()
    {
        var view = new Stub<IEventWithOptionsView>();
        _windows.Add(view.Object);
        var model = new Stub<IEventWithOptionsModel>().Do(nameof(IEventWithOptionsModel.ApplyOption), Throw);
        // No reply is scripted for _results in this test. A controller that went on to show a
        // result would wait for its closing, and _ends would stay 0.
        new EventsWithOptionsController(_windows, _results.Object, model.Object).Show(new Stub<IEventInfo>().Object, () => _ends++);

        view.Raise(nameof(IEventWithOptionsView.OnOptionChosen), 0);

        Assert.Equal(1, _ends);
    }

    [Theory]
    [InlineData(nameof(IAIResourcesRequestModel.GiveResourcesTo))]
    [InlineData(nameof(IAIRequestModel.GetCountryName))]
    public void Help_that_fails_counts_as_refused_and_needs_no_result(string step)
    {
        var view = new Stub<IDiplomacyRequestView>();
        _windows.Add(view.Object);
        // The result window closes as soon as it is shown, so a result that is shown does not hold
        // up the end.
        _results.Do(nameof(INotificationsController.Show),
            (IReadOnlyList<INotificationUIInfo> _, UserReadNotification? _, NotificationsWidgetClosed? closed) => closed!());
        // The failing step is scripted last. For GiveResourcesTo it takes the place of the gift of
        // 1; for GetCountryName the gift goes through and the lookup of the name throws.
        var model = new Stub<IAIResourcesRequestModel>().With(nameof(IAIRequestModel.IsRequestValid), true)
            .Do(nameof(IAIResourcesRequestModel.GiveResourcesTo), (int _, UserGiveResources give) => give(1)).Do(step, Throw);
        var controller = new AIResourcesRequestController(model.Object, _windows, _results.Object, new KeysAsTexts());
        var answers = 0;
        controller.Show(requestCountryId: 1, () => answers++, () => _ends++);

        view.Raise(nameof(IDiplomacyRequestView.OnOfferAccepted));

        // One answer and one end are due in both cases, although the failure strikes at different
        // steps.
        Assert.Equal((1, 1), (answers, _ends));
    }

    [Fact]
    public void A_gift_is_answered_though_it_cannot_be_paid()
    {
        // The amount dialog answers at once with 5, which the user's 9 resources cover, so the
        // payment is the only step that fails.
        var dialogs = new Stub<IDiplomacyHelpersController>().Do(nameof(IDiplomacyHelpersController.ChooseAmountFor),
            (DiplomacyAction _, DiplomacyActionAmountChosen chosen, Action? _) => chosen(5));
        var user = new Stub<IPlayer>().With(nameof(IPlayer.availableResources), 9);
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        var payer = new Stub<IUserDiplomacyActionsAplicator>().Do(nameof(IUserDiplomacyActionsAplicator.PayFor), Throw);
        var relations = new Stub<ICountriesRelationsProvider>();
        var model = new AIResourcesRequestModel(dialogs.Object, battle.Object, payer.Object, relations.Object);

        // Here _ends collects the amount and not a number of calls: 5 means that the chosen amount
        // was reported once despite the failed payment.
        model.GiveResourcesTo(countryId: 1, amount => _ends += amount);

        Assert.Equal(5, _ends);
    }

    [Fact]
    public void Without_the_window_for_its_amount_a_gift_is_nothing()
    {
        _windows.Add(new Stub<IDiplomacyAmountChooseView>().Do(nameof(IDiplomacyAmountChooseView.SetAmount), Throw).Object);
        var amounts = new Stub<IDiplomacyAmountChooseModel>().With(nameof(IDiplomacyAmountChooseModel.maxAmount), 9);
        // The dialogs are real this time, so the failure of the amount window has to travel
        // through the chooser and the helper before it reaches the model.
        var dialogs = new DiplomacyHelpersController(
            new Dialogs(), new DiplomacyAmountChooser(_windows, amounts.Object), new Stub<IDiplomacyWaitingController>().Object);
        var user = new Stub<IPlayer>().With(nameof(IPlayer.availableResources), 9);
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        var payer = new Stub<IUserDiplomacyActionsAplicator>();
        var given = new List<int>();

        new AIResourcesRequestModel(dialogs, battle.Object, payer.Object, new Stub<ICountriesRelationsProvider>().Object)
            .GiveResourcesTo(countryId: 1, given.Add);

        // A single 0 is expected: the caller is answered once, and nothing is charged.
        Assert.Equal([0], given);
        Assert.Empty(payer.Calls);
    }

    [Fact]
    public void Without_the_window_for_its_units_a_loan_can_be_given_up()
    {
        _windows.Add(new Stub<ITroopsSelectorView>().Do(nameof(ITroopsSelectorView.FillWith), Throw).Object);
        // The first click picks a province whose units window then fails, which must lead back to
        // the map. The second click picks no province and thereby gives up. A third request would
        // find the queue empty and throw.
        var clicks = new Queue<int>([Place.RedBorder, IProvinceSelector.NoProvince]);
        var map = new Stub<IProvinceSelector>()
            .Do(nameof(IProvinceSelector.ShowFor), (object _, ProvinceSelectedDelegate selected) => selected(clicks.Dequeue()));
        var troops = new TroopsSelector(_windows, new Stub<ILendedDivisionsController>().Object);
        var provinces = new Dictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> { [Place.RedBorder] = [] };

        new DivisionsToLendSelector(map.Object, troops, new Stub<IDiplomacyAmountChooser>().Object)
            .SelectFrom(provinces, totalEmptySlots: 1, (_, _, _) => Assert.Fail("Divisions were chosen"), () => _ends++);

        Assert.Equal(1, _ends);
    }

    public void Dispose() => _errors.Dispose();
}
