/*
 * Starting looks up an AudioAction by its id and runs a tween on its Volume, whose end completes
 * this action.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Makes a sound of the scene louder or softer.</summary>
public sealed class VolumeAction : BaseAction
{
    internal int soundActionId = -1;
    internal float volume = 1;
    internal TweenUI.Base? tween;

    protected override void ReadSettings(Table data)
    {
        soundActionId = data.Get("action", -1);
        volume = data.GetFloat("volume", 1);
    }

    public override void Start()
    {
        StopPlaying();
        base.Start();
        if (project.Find<AudioAction>(soundActionId) is not { } sound)
            return;
        // A tween still held here would lose its only reference below and go on setting the volume
        // against the new one.
        StopPlaying();
        tween = TweenUI.Value(time).From(sound.Volume).To(volume).OnUpdate(value => sound.Volume = value).OnComplete(Complete);
        Run(tween, sound);
    }

    public override void StopPlaying()
    {
        // Stopped before it is forgotten; a second call finds null and does nothing.
        tween?.Stop();
        tween = null;
    }
}
