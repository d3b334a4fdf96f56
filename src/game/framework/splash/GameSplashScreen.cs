using MapRoom.Profile;

namespace MapRoom.Framework;

public sealed class GameSplashScreen(SplashSettings settings) : SplashScreen(settings)
{
    private readonly SplashSettings _settings = settings;
    private SplashImage _splashImageContainer = null!;
    private IContinueReinstalledGameRequest _continueGameRequest = null!;

    public override event SplashScreenCompletedDelegate? OnCompleted;

    [Inject]
    public void Construct(Screen screen, ContentFolder content, TextBook texts, IContinueReinstalledGameRequest continueGameRequest)
    {
        _splashImageContainer = new SplashImage(screen, content, texts);
        _continueGameRequest = continueGameRequest;
    }

    protected override void OnDestroyed()
    {
        _splashImageContainer.Hide();
        base.OnDestroyed();
    }

    protected override void PrepareForGdrp(Action completedCallback) => StartRoutine(ShowPublisherLogoThen(completedCallback));

    protected override void ShowPostGdrpLogic() => Complete();

    protected override void ShowDefaultSplashLogic() => StartRoutine(ShowLogos());

    private IEnumerator ShowPublisherLogoThen(Action completedCallback)
    {
        yield return ShowLogo(_settings.publisherLogo, _settings.publisherLogoDuration);
        _splashImageContainer.Hide();
        completedCallback();
    }

    private IEnumerator ShowLogos()
    {
        yield return ShowLogo(_settings.publisherLogo, _settings.publisherLogoDuration);
        if (_settings.studioLogo != null)
            yield return ShowLogo(_settings.studioLogo, _settings.studioLogoDuration);
        Complete();
    }

    private IEnumerator ShowLogo(string picture, float duration)
    {
        _splashImageContainer.Show(picture);
        yield return new Seconds(duration);
    }

    private void Complete() => _continueGameRequest.Perform(() => OnCompleted?.Invoke());
}
