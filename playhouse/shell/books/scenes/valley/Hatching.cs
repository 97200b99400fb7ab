using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Lets one dinosaur of the valley out of its egg, once for ever.</summary>
internal sealed class Hatching : Component
{
    /// <summary>The dinosaur's name, under which it is remembered that it has hatched.</summary>
    internal string _name = "";

    internal SceneObject _egg = null!;
    internal SceneObject _nest = null!;
    internal SceneObject _dinosaur = null!;
    internal SceneObject _shell = null!;

    private const float GrowSeconds = 0.5f;

    /// <summary>A book has named it, and nobody has seen it yet.</summary>
    public bool IsDue => _dinosaur.Active && !NumberStore.Has(Key);

    private string Key => $"hatched-{_name}";

    /// <summary>Puts it back into the egg until <see cref="Hatch"/>. Meanwhile the egg doesn't answer touches.</summary>
    public void StayIn()
    {
        Show(isOut: false);
        _egg.Get<TouchReaction>()!.Enabled = false;
    }

    public IEnumerator<Wait> Hatch()
    {
        _egg.Get<ClipPlayer>()!.Play(EggAnimations.Hatches);
        Content.Sound("egg-crick").PlayOnce();
        yield return Wait.Seconds(0.9f);
        Content.Sound("egg-crack").PlayOnce();
        yield return Wait.Seconds(EggAnimations.HatchSeconds - 0.9f);

        NumberStore.Set(Key, 1);
        Show(isOut: true);
        Content.Sound("egg-opens").PlayOnce();
        SceneObject.BurstStars(Transform.Position + (0, 1, 0));
        var size = _dinosaur.Transform.Scale;
        _dinosaur.Transform.Scale = size * 0.25f;
        yield return _dinosaur.Transform.ScaleTo(size, GrowSeconds).Ease(Ease.OutBack);
        _dinosaur.Get<TouchReaction>()!.React();
    }

    /// <summary>Whoever is still in the egg hops with it.</summary>
    public void Cheer()
    {
        if (_dinosaur.Active)
            _dinosaur.Get<Animator>()!.Set("cheers");
        else
            _egg.Get<ClipPlayer>()!.Play(EggAnimations.Hops);
    }

    private void Show(bool isOut)
    {
        _egg.Active = _nest.Active = !isOut;
        _dinosaur.Active = _shell.Active = isOut;
    }
}
