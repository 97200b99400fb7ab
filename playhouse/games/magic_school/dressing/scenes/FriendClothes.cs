/*
 * Gives one friend its wardrobe. The constructor builds the set that shows where nothing is worn,
 * hangs a piece on the figure for each name that ClothNames lists, and adds the container with
 * them to the friend's body. Costumes get their limb colors after that, and Limbs holds the
 * renderers these are meant for. As each instance adds components to the body, a friend should get
 * just one.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>All that a friend can wear. The hero that is dressed and its copy for the photo have their own.</summary>
internal sealed class FriendClothes
{
    private readonly DressedFigure _figure;

    public FriendClothes(Friend friend)
    {
        _figure = friend.Dressed;
        // The tuft takes the place of a hat and the marks that of a costume; the face has nothing
        // of its own to show, so its components are left unset.
        Own = new HeroClothSet
        {
            hat = new Hat { name = ClothName.Default, components = _figure.Tuft },
            faceAttribute = new FaceAttribute { name = ClothName.Default },
            bodyCostume = new BodyCostume { name = ClothName.Default, components = _figure.Marks, colors = ColorsFrom(_figure.OwnColors) },
        };
        Container = friend.Body.Add(new ClothesContainer
        {
            hats = All<Hat>(ClothType.Hat),
            faceAttributes = All<FaceAttribute>(ClothType.FaceAttribute),
            bodyCostumes = All<BodyCostume>(ClothType.BodyCostume),
        });
        // All makes the three kinds alike, but only costumes have colors, so these are filled in
        // afterwards, found by the costume's name.
        foreach (var costume in Container.bodyCostumes)
            costume.colors = ColorsFrom(CostumeColors.Of($"{costume.name}"));
        Limbs = new CostumeRendererContainer
        {
            _eyeRenderers = _figure.Eyes,
            _armRenderers = _figure.Arms,
            _legRenderers = _figure.Legs,
            _footTopRenderers = _figure.FootTops,
            _footBottomRenderers = _figure.FootBottoms,
            _bodyBottomRenderers = _figure.BodyBottom,
        };
        friend.Body.Add(new DressingHeroRotatableHats
        {
            _head = _figure.Head,
            _minMaxHeadRotation = (-15, 15),
            _hatAnimators = _figure.SwingingHats,
        });
    }

    /// <summary>What shows where nothing is put on.</summary>
    public HeroClothSet Own { get; }

    public ClothesContainer Container { get; }

    /// <summary>What a costume colors.</summary>
    public CostumeRendererContainer Limbs { get; }

    /// <summary>
    /// The enum's text is also the name under which the figure hangs the piece: HatPirate asks for
    /// "HatPirate", so renaming a member changes what is looked up.
    /// </summary>
    private T[] All<T>(ClothType kind) where T : HeroCloth, new() =>
        [.. ClothNames.Of<ClothName>(kind).Select(name => new T { name = name, components = _figure.Hang($"{name}") })];

    /// <summary>
    /// The eye color comes from the figure and not from the costume, so a friend keeps its own eyes
    /// whatever it wears.
    /// </summary>
    private CostumeColorContainer ColorsFrom(LimbColors limbs) => new(_figure.EyeColor)
    {
        armColor = limbs.Arm,
        legColor = limbs.Leg,
        footTopColor = limbs.FootTop,
        footBottomColor = limbs.FootBottom,
        bodyBottomColor = limbs.BodyBottom,
    };
}
