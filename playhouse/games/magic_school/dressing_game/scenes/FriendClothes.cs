/*
 * Builds what a friend needs to be dressed: its default look, a container with the hats, face
 * pieces and costumes, and the limb renderers that a costume colours. The constructor does all the
 * work and puts the container on the friend's body. Names drive it: the values of ClothName are
 * sorted into kinds by how they begin, and the same name then finds the drawing and, for a
 * costume, the colours.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>All that the game has to wear, hung on a friend. The hero that is dressed and its copy for the photo have their own.</summary>
internal sealed class FriendClothes
{
    public FriendClothes(Friend friend)
    {
        var figure = friend.Dressed;
        // The three share the name Default. Tuft, marks and own colours come from the figure,
        // while the face piece gets no components, as a bare face has nothing to show.
        Own = new HeroClothSet
        {
            hat = new Hat { name = ClothName.Default, components = figure.Tuft },
            faceAttribute = new FaceAttribute { name = ClothName.Default },
            bodyCostume = new BodyCostume { name = ClothName.Default, components = figure.Marks, colors = ColorsOf(figure, figure.OwnColors) },
        };
        Container = friend.Body.Add(new ClothesContainer
        {
            hats = [.. Names("Hat").Select(name => new Hat { name = name, components = figure.Hang($"{name}") })],
            faceAttributes = [.. Names("FaceAttribute").Select(name => new FaceAttribute { name = name, components = figure.Hang($"{name}") })],
            bodyCostumes =
            [
                .. Names("BodyCostume").Select(name => new BodyCostume
                {
                    name = name,
                    components = figure.Hang($"{name}"),
                    colors = ColorsOf(figure, CostumeColors.Of($"{name}")),
                }),
            ],
        });
        Limbs = new CostumeRendererContainer
        {
            _eyeRenderers = figure.Eyes,
            _armRenderers = figure.Arms,
            _legRenderers = figure.Legs,
            _footTopRenderers = figure.FootTops,
            _footBottomRenderers = figure.FootBottoms,
            _bodyBottomRenderers = figure.BodyBottom,
        };
    }

    /// <summary>What shows where nothing is put on.</summary>
    public HeroClothSet Own { get; }

    /// <summary>All of them hidden.</summary>
    public ClothesContainer Container { get; }

    /// <summary>What a costume colours.</summary>
    public CostumeRendererContainer Limbs { get; }

    /// <summary>
    /// "Hat" takes HatPirate but not BodyCostumePirate, and Default fits no kind. A new value with
    /// one of these beginnings joins by itself, so the figure must be able to hang it.
    /// </summary>
    private static IEnumerable<ClothName> Names(string kind) =>
        Enum.GetValues<ClothName>().Where(name => $"{name}".StartsWith(kind, StringComparison.Ordinal));

    /// <summary>
    /// The eye colour is the figure's own whatever the costume; only the limb colours differ.
    /// </summary>
    private static CostumeColorContainer ColorsOf(DressedFigure figure, LimbColors limbs) => new(figure.EyeColor)
    {
        armColor = limbs.Arm,
        legColor = limbs.Leg,
        footTopColor = limbs.FootTop,
        footBottomColor = limbs.FootBottom,
        bodyBottomColor = limbs.BodyBottom,
    };
}
