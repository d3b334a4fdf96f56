namespace MapRoom.Playback;

public delegate void MovieClipCreatedDelegate(IMovieClip movieClip);

public interface IMovieClipProducer
{
    event MovieClipCreatedDelegate OnMovieClipCreated;
}
