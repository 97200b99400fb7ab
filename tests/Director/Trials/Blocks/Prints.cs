using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Prints decals of one kind where they are. A picture's worth of them stays: for each further one the oldest fades.</summary>
internal sealed class Prints : Component, IDecalApplierBehaviour
{
    internal int _most = 40;

    /// <summary>The prints of all kinds on the paper, the oldest first.</summary>
    internal Queue<SceneObject> _seen = [];

    /// <summary>What a fresh print does.</summary>
    internal Clip _movement = null!;
    internal SoundClip _sound = null!;

    private SceneObjectsSpawner _spawner = null!;
    private SceneObject _decal = null!;

    protected internal override void OnWake() => _spawner = SceneObject.AddSpawner("Print", MakePrint, prepare: Print);

    public void Apply(SceneObject decal)
    {
        _decal = decal;
        _spawner.Spawn(1);
        _sound.PlayOnce();
        if (_seen.Count > _most)
            _seen.Dequeue().Get<RendererSmoothFader>()!.FadeOut();
    }

    private void Print(SceneObject print)
    {
        var (picture, decal) = (print.Get<SpriteRenderer>()!, _decal.Get<SpriteRenderer>()!);
        (picture.Sprite, picture.Color) = (decal.Sprite, decal.Color);
        print.Get<IRendererAlphaChannel>()!.SetAlpha(1);
        print.SetParent(SceneObject);
        print.Transform.Position = _decal.Transform.Position;
        print.Transform.MoveToFront();
        print.Active = true;
        print.Get<ClipPlayer>()!.Play(_movement);
        _seen.Enqueue(print);
    }

    private static SceneObject MakePrint()
    {
        var (picture, spawnable) = (new SpriteRenderer(), new SpawnableObject());
        var alpha = new MaterialAlphaChannelProxy { _material = picture.OwnMaterial, _fieldName = "_Color" };
        var fader = new RendererSmoothFader { _alphaChannel = alpha, _fadeData = new FadeData { _duration = 0.6f } };
        fader._fadedOut.Add(spawnable.ResetToDefault);
        return new SceneObject("Print", picture, new ClipPlayer(), spawnable, alpha, fader);
    }
}
