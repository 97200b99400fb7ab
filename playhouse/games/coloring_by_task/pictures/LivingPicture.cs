namespace Playhouse.Games.ColoringByTask;

/// <summary>Sits on a picture, which comes alive once all of it is painted.</summary>
internal sealed class LivingPicture : Component
{
    internal Action _comeAlive = null!;
    internal SoundClip _call = null!;

    private float _readyTime = float.PositiveInfinity;

    public void ComeAlive()
    {
        _comeAlive();
        _call.PlayOnce();
        _readyTime = Clock.Time + _call.Seconds;
    }

    /// <summary>Once it is alive it calls again at each touch, but not over its own call.</summary>
    public void Touch()
    {
        if (Clock.Time >= _readyTime)
            ComeAlive();
    }
}
