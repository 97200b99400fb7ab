namespace Playhouse.Shell;

/// <summary>
/// The fade of the clip that a source plays now. It is no tween: the button that cancels a speech often loads a scene too,
/// which would kill the fade and leave the voice talking.
/// </summary>
internal sealed class FadingSound(SoundSource source, float volume, float duration)
{
    private readonly float _from = source.Volume;
    private double _position = source.Position;
    private float _passed;

    public SoundSource Source => source;

    /// <summary>The clip has ended; a source that has jumped back plays the next one already.</summary>
    public bool IsOver => !source.IsPlaying || source.Position < _position;

    /// <summary>False once there is nothing left to fade.</summary>
    public bool Advance()
    {
        if (IsOver)
            return false;
        _position = source.Position;
        _passed += Clock.UnscaledFrameTime;
        var share = _passed < duration ? _passed / duration : 1;
        source.Volume = Calc.Lerp(_from, volume, Eases.At(Ease.InOutSine, share));
        if (share == 1)
            source.Stop();
        return share < 1;
    }
}
