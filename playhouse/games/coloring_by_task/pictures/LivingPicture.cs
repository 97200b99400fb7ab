namespace Playhouse.Games.ColoringByTask;

/// <summary>Sits on a picture, which comes alive once all of it is painted.</summary>
internal sealed class LivingPicture : Component
{
    internal Action _comeAlive = null!;
    internal SoundClip _call = null!;

    public void ComeAlive()
    {
        _comeAlive();
        _call.PlayOnce();
    }
}
