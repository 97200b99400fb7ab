using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Turns the music down while a source or a player of its object, or of one below it, sounds.</summary>
public sealed class MusicDucker : Component
{
    /// <summary>How much softer the music becomes, in dB.</summary>
    internal float _decibels = 8;

    /// <summary>The group to turn down; by default that of <see cref="Music"/>.</summary>
    internal MixGroup? _music;

    /// <summary>How fast the music changes, in dB a second.</summary>
    private const float Speed = 30;

    private float _depth;

    public bool IsSounding => Sounds(SceneObject);

    protected override void OnWake() => _music ??= Music.Group;

    protected override void OnFrame() => Duck(Calc.MoveTowards(_depth, IsSounding ? _decibels : 0, Speed * Clock.FrameTime));

    protected override void OnDisable() => Duck(0);

    private static bool Sounds(SceneObject sceneObject)
    {
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is SoundSource { IsPlaying: true } or BaseSoundPlayer { IsPlaying: true })
                return true;
        var children = sceneObject.Transform.Children;
        for (var i = 0; i < children.Count; i++)
            if (Sounds(children[i].SceneObject))
                return true;
        return false;
    }

    private void Duck(float depth)
    {
        if (depth != _depth)
            _music!.Duck(this, _depth = depth);
    }
}
