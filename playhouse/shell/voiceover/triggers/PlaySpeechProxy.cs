namespace Playhouse.Shell;

/// <summary>Starts a player a while after its own start, unless a scene load begins before.</summary>
public class PlaySpeechProxy : Component
{
    internal SpeechPlayer speechPlayer = null!;
    internal float _initialDelay;

    protected override void OnStart() => Tweens.Call(_initialDelay, speechPlayer.PlaySpeech).InRealTime().BoundTo(this);
}
