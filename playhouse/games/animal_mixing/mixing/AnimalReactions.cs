namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// On an animal's picture: shows how it feels about what happens to it, and answers a touch while it stands in its place.
/// </summary>
internal sealed class AnimalReactions : Component, IPointerDown
{
    internal DragAnimal _animal = null!;
    internal AnimalGroup _group = null!;

    /// <summary>The parent of the animal and its shadow.</summary>
    internal Transform _seat = null!;

    /// <summary>Where its seat stands, counted from its group.</summary>
    internal Vector2 _spot;

    /// <summary>Stars, which burst when they are switched on.</summary>
    internal SceneObject _stars = null!;

    private Animator Animator => Get<Animator>()!;

    private Collider Skin => Get<Collider>()!;

    protected override void OnWake()
    {
        _animal.Previewed.Add(() =>
        {
            Skin.Enabled = true;
            _group.BeginAnew();
        });
        _animal.Offered.Add(() => Skin.Enabled = false);
        _animal.DragStarted.Add(() => Animator.Play("Held"));
        _animal.Missed.Add(() => Animator.Play("Puzzled"));
        _animal.Slipped.Add(() => Animator.Play("Default"));
        _animal.Landed.Add(() =>
        {
            Skin.Enabled = true;
            Greet();
            _group.CountLanding();
        });
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _animal.MakeSound();
        Greet();
    }

    public void Rejoice()
    {
        Animator.PlayFrom("Rejoice", 0, blend: 0.1f);
        _stars.Active = true;
    }

    private void Greet() => Animator.PlayFrom("Greet", 0, blend: 0.08f);
}
