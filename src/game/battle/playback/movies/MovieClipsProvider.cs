namespace MapRoom.Playback;

/// <summary>Hands every producer's clips to the cinema.</summary>
public sealed class MovieClipsProvider(ICinema cinema) : BaseObject
{
    public void AddMovieClipProducer(IMovieClipProducer producer) => producer.OnMovieClipCreated += AddMovieClip;

    public void AddMovieClip(IMovieClip movieClip) => cinema.AddClip(movieClip);
}
