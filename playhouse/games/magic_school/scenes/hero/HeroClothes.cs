/*
 * Puts the wardrobe's clothes on a figure of the raccoon and joins them to the components that
 * change its look. AddTo wraps the body's figure in a DressedFigure, has Hang build the clothes
 * container from it, and shares both among the dressing, the fur colors and the swinging hats.
 * DressAlike builds the same container for a second figure and then switches on what that
 * container remembers. Both depend on Hang putting the raccoon's own look first in each list,
 * because OwnOf and DressAlike take it from index 0.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>How the school's raccoon can look: the colors of its fur, and all that the wardrobe has for it.</summary>
internal static class HeroClothes
{
    /// <summary>
    /// The body must already carry a Figure and a HeroSounds, as both are used here without a check
    /// for null.
    /// </summary>
    public static void AddTo(SchoolRaccoon raccoon)
    {
        var body = raccoon.Body;
        var figure = new DressedFigure(body.Get<Figure>()!);
        var clothes = body.Add(Hang(figure));
        // OwnOf runs twice so that the default and the current clothes are two separate sets:
        // replacing a hat in one leaves the other as it was.
        var dressing = body.Add(new HeroDressing
        {
            _slots = [Slot(ClothType.Hat, "hat"), Slot(ClothType.FaceAttribute, "glasses"), Slot(ClothType.BodyCostume, "costume")],
            _costumeRendererContainer = LimbsOf(figure),
            _defaultClothes = OwnOf(clothes),
            _currentClothes = OwnOf(clothes),
            _sootColor = HeroColors.Soot,
            _sootyLimbColor = HeroColors.SootyLimbs,
        });
        dressing.ClothDropSuccess.Add(body.Get<HeroSounds>()!.PlaySoundOnClothDropSuccess);
        // Comes after the dressing, whose CoverFur is hooked to _painted so that the clothes can
        // follow a change of fur.
        body.Add(new HeroColorChange
        {
            _heroRenderers = raccoon.Fur,
            _defaultHeroColors = HeroColors.Default,
            _blackHeroColors = HeroColors.Black,
            _randomHeroColors = HeroColors.Random,
        })._painted.Add(dressing.CoverFur);
        body.Add(new HeroRotatableHats
        {
            _head = figure.Head,
            _minMaxHeadRotation = (-15, 15),
            _hatAnimators = figure.SwingingHats,
        });

        DressingClothSlot Slot(ClothType type, string part)
        {
            var (place, reach) = figure.AddSlot(part);
            return place.Add(new DressingClothSlot { slotType = type, slotCollider = reach });
        }
    }

    /// <summary>Dresses another drawing of the raccoon as the wardrobe left it.</summary>
    public static void DressAlike(Figure raccoon)
    {
        var figure = new DressedFigure(raccoon);
        var (clothes, limbs) = (Hang(figure), LimbsOf(figure));
        foreach (var cloth in clothes.Remembered)
        {
            // The own look goes off before the remembered cloth goes on. When the remembered cloth
            // is the own look itself, it ends up switched on; in the reverse order it would
            // vanish.
            clothes.GetClothesByType(cloth.type)[0].ToggleComponents(false);
            cloth.ToggleComponents(true);
            (cloth as BodyCostume)?.ApplyColorsTo(limbs);
        }
    }

    /// <summary>
    /// A cloth's name, as text, is the key both for hanging it on the figure and for finding a
    /// costume's limb colors, so renaming one changes both lookups.
    /// </summary>
    private static HeroClothesContainer Hang(DressedFigure figure) => new()
    {
        hats =
        [
            new Hat { name = ClothName.Default, componentObjects = figure.Tuft },
            .. ClothNames.Of<ClothName>(ClothType.Hat).Select(name => new Hat { name = name, componentObjects = figure.Hang($"{name}") }),
        ],
        faceAttributes =
        [
            new FaceAttribute { name = ClothName.Default },
            .. ClothNames.Of<ClothName>(ClothType.FaceAttribute)
                .Select(name => new FaceAttribute { name = name, componentObjects = figure.Hang($"{name}") }),
        ],
        bodyCostumes =
        [
            new BodyCostume { name = ClothName.Default, componentObjects = figure.Marks, colors = ColorsOf(figure, figure.OwnColors) },
            .. ClothNames.Of<ClothName>(ClothType.BodyCostume).Select(name => new BodyCostume
            {
                name = name,
                componentObjects = figure.Hang($"{name}"),
                colors = ColorsOf(figure, CostumeColors.Of($"{name}")),
            }),
        ],
    };

    private static HeroClothSet OwnOf(HeroClothesContainer clothes) => new()
    {
        hat = clothes.hats[0],
        faceAttribute = clothes.faceAttributes[0],
        bodyCostume = clothes.bodyCostumes[0],
    };

    private static DressingCostumeColorContainer ColorsOf(DressedFigure figure, LimbColors limbs) => new(figure.EyeColor)
    {
        armColor = limbs.Arm,
        legColor = limbs.Leg,
        footColor = limbs.FootTop,
        bodyBottomColor = limbs.BodyBottom,
    };

    /// <summary>
    /// Tops and bottoms of the feet share one list, matching the single foot color that ColorsOf
    /// fills in.
    /// </summary>
    private static HeroCostumeRendererContainer LimbsOf(DressedFigure figure) => new()
    {
        _eyeRenderers = figure.Eyes,
        _armRenderers = figure.Arms,
        _legRenderers = figure.Legs,
        _footRenderers = [.. figure.FootTops, .. figure.FootBottoms],
        _bodyBottomRenderers = figure.BodyBottom,
    };
}
