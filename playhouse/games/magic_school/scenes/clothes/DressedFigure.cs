namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A hero's drawing as its clothes know it: where they hang, what a costume colors, and what of the hero itself they hide. Made before
/// anything is put on, it reads the hero's own colors.
/// </summary>
internal sealed class DressedFigure
{
    /// <summary>How wide and how high a hero is drawn, with room for the highest hat.</summary>
    private static readonly Vector2 _reach = (4.8f, 8.8f);

    private readonly Figure _hero;
    private readonly List<Animator> _swingingHats = [];

    public DressedFigure(Figure hero)
    {
        _hero = hero;
        Eyes = Pictures("pupil-left", "pupil-right");
        Arms = Pictures("arm-left", "arm-right", "near-arm-left", "near-arm-right");
        Legs = Pictures("leg-left", "leg-right");
        FootTops = Pictures("foot-top");
        FootBottoms = Pictures("foot-bottom");
        BodyBottom = Pictures("hips");
        Tuft = [.. Pictures("tuft", "tuft-top").Select(picture => picture.SceneObject)];
        Marks = [.. Pictures("marks").Select(picture => picture.SceneObject)];
        OwnColors = new(Arms[0].Color, Legs[0].Color, FootTops[0].Color, FootBottoms[0].Color, BodyBottom[0].Color);
    }

    public Transform Head => _hero.Part("head").Transform;

    public SpriteRenderer[] Eyes { get; }
    public SpriteRenderer[] Arms { get; }
    public SpriteRenderer[] Legs { get; }
    public SpriteRenderer[] FootTops { get; }
    public SpriteRenderer[] FootBottoms { get; }
    public SpriteRenderer[] BodyBottom { get; }

    /// <summary>The tuft between the ears, for which a hat has no room.</summary>
    public SceneObject[] Tuft { get; }

    /// <summary>The limbs' fur, which a costume covers.</summary>
    public SceneObject[] Marks { get; }

    public LimbColors OwnColors { get; }

    public Color EyeColor => Eyes[0].Color;

    /// <summary>The animators of what swings among the clothes hung on until now.</summary>
    public Animator[] SwingingHats => [.. _swingingHats];

    /// <summary>Hangs a cloth on the hero, hidden, and tells what shows it.</summary>
    public SceneObject[] Hang(string cloth)
    {
        var parts = ClothDrawings.HangOn(_hero, cloth);
        _swingingHats.AddRange(parts.Where(HatSwing.IsSwinging).Select(HatSwing.AddTo));
        return parts;
    }

    /// <summary>
    /// An object where clothes of a kind hang, with a collider about the whole hero: a hat that is dropped on its belly goes on too. The
    /// collider is only measured, and no finger feels it.
    /// </summary>
    public (SceneObject Place, Collider Reach) AddSlot(string part)
    {
        var place = _hero.Part(part).Add($"{part}-slot");
        var reach = place.Add(new BoxCollider
        {
            Size = _reach,
            Offset = (Vector2)place.Transform.ToLocal(_hero.Transform.Position),
            Enabled = false,
        });
        return (place, reach);
    }

    private SpriteRenderer[] Pictures(params string[] parts) =>
        [.. _hero.SceneObject.GetAllBelow<SpriteRenderer>(Search.All).Where(picture => parts.Contains(picture.SceneObject.Name))];
}
