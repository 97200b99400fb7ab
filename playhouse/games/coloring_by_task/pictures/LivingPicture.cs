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

    /// <summary>Makes a living picture call again, unless its last call still sounds.</summary>
    public void Touch()
    {
        if (Clock.Time >= _readyTime)
            ComeAlive();
    }
}
