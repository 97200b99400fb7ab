/*
 * Builds the scroll that shows the formula: three terms joined by plus signs, an equal sign and
 * the potion. AddTo lays out the pieces and hands their transforms to a CrystalsFormulaScroll;
 * AddTerm stacks every crystal and number that a term may need on the same spots. Sounds are tied
 * to the events of the scroll and its check marks. A term's index, counted from 1, links its
 * lights, its part and its check mark.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The scroll: three times a crystal and a number, and the potion that they make.</summary>
internal static class FormulaScroll
{
    /// <summary>
    /// Higher than the 10 of the table's crystals. The SortingGroup draws the scroll as one, so the
    /// orders inside it count only against each other.
    /// </summary>
    private const int Order = 40;

    // Within the scroll.
    private const int LightOrder = 5;
    private const int SignOrder = 10;
    /// <summary>
    /// Above the crystal and the number, which the mark may overlap.
    /// </summary>
    private const int CheckMarkOrder = 20;

    /// <summary>The scale of a potion's picture; <see cref="CrystalsFormulaScroll"/> shows it at 0.416 of that.</summary>
    private const float PotionSize = 2.2f;

    /// <summary>
    /// Each sign stands 2.09 to the right of the term before it: -5.08 gives -2.99, -1.16 gives
    /// 0.93, and 2.76 gives 4.85. Move a term and its sign must follow.
    /// </summary>
    private const float EqualSign = 4.85f;
    private const float Potion = 5.88f;

    /// <summary>
    /// A place in the room, not in the scroll: its object is the room's child, so that a moving
    /// scroll doesn't carry its own goal along.
    /// </summary>
    private static readonly Vector2 _aside = (0.15f, 4.42f);

    // From left to right.
    private static readonly float[] _terms = [-5.08f, -1.16f, 2.76f];
    private static readonly float[] _pluses = [-2.99f, 0.93f];

    // Within a term.
    private static readonly Vector2 _crystal = (-1, 0);
    private static readonly Vector2 _crystalLight = (-1.01f, 0);
    private static readonly Vector2 _number = (0.53f, 0);
    private static readonly Vector2 _checkMark = (0.13f, -1.16f);

    /// <summary>
    /// Makes a new dictionary at each call, so every term has one of its own. It knows more colors
    /// than CrystalsTable.Colors offers; each color offered there needs an entry here.
    /// </summary>
    private static Dictionary<DropObjectColor, Color> Colors => new()
    {
        [DropObjectColor.Red] = Color.Parse("#f2645a"),
        [DropObjectColor.Yellow] = Color.Parse("#ffb52e"),
        [DropObjectColor.Green] = Color.Parse("#74c24a"),
        [DropObjectColor.Blue] = Color.Parse("#4fa8ee"),
        [DropObjectColor.Pink] = Color.Parse("#ff8fab"),
        [DropObjectColor.Purple] = Color.Parse("#a98be0"),
        [DropObjectColor.Rainbow] = Color.Parse("#b07ff0"),
    };

    public static void AddTo(SceneObject room, SoundPlayer sounds)
    {
        var scroll = room.Add("Scroll", new SortingGroup { Order = Order }, new SpriteRenderer { Sprite = CrystalsRoom.Art("scroll") });
        var formula = new CrystalsFormulaScroll
        {
            _scrollAwayPosition = room.Add("Scroll aside", at: _aside).Transform,
            _scrollPart1 = AddTerm(scroll, 1, sounds),
            _scrollPart2 = AddTerm(scroll, 2, sounds),
            _scrollPart3 = AddTerm(scroll, 3, sounds),
            _plusSign1 = AddPicture(scroll, "sign-plus", (_pluses[0], 0)).Transform,
            _plusSign2 = AddPicture(scroll, "sign-plus", (_pluses[1], 0)).Transform,
            _equalSign = AddPicture(scroll, "sign-equal", (EqualSign, 0)).Transform,
            _potions = [.. CrystalPotions.All.Select(potion => AddPotion(scroll, potion.Color))],
        };
        // The listeners are set before the component joins the scroll, so none of its events can
        // come too early for them.
        formula.FormulaShow.Add(() => sounds.Play(CrystalsSound.ScrollOpens));
        formula.CrystalShowInFormula.Add(() => sounds.Play(CrystalsSound.ScrollTerm));
        formula.FormulaMove.Add(() => sounds.Play(CrystalsSound.ScrollAway));
        scroll.Add(formula);
    }

    private static Transform AddTerm(SceneObject scroll, int index, SoundPlayer sounds)
    {
        // Index 1 takes the first entry, -5.08, and index 3 the last, 2.76. Any other index is out
        // of range and throws.
        var term = scroll.Add($"Term {index}", at: (_terms[index - 1], 0));
        term.Add(new CrystalsRedLights
        {
            _lightIndex = index,
            _crystalSprite = AddLight(term, "red-light-crystal", _crystalLight),
            _numberSprite = AddLight(term, "red-light-number", _number),
        });
        // The crystals lie on one spot and the numbers on another, so one of each must be picked
        // to be seen. Numbers run from 1 to 5, as many as the chest has of a color, and number 1
        // is at position 0. The crystals get no drop position, being mere pictures.
        var part = term.Add(new CrystalsScrollPart
        {
            _partIndex = index,
            _colors = Colors,
            _crystals = [.. CrystalsTable.Colors.Select(color => CrystalsTable.AddCrystal(term, color, $"{color}", _crystal))],
            _numbers = [.. Enumerable.Range(1, 5).Select(number => AddPicture(term, $"number-{number}", _number).Transform)],
        });
        // Takes the finished part, so it must come after it.
        CountedDots.AddTo(term, at: _number, part);

        var mark = AddPicture(term, "check-mark", _checkMark, CheckMarkOrder).Add(new CrystalsCheckMarks { _checkMarkIndex = index });
        // Scale zero keeps the mark unseen at first, though it is active.
        mark.Transform.Scale = Vector3.Zero;
        mark.ReadySign.Add(() => sounds.Play(CrystalsSound.TermRight));
        return term.Transform;
    }

    private static SpriteRenderer AddLight(SceneObject term, string drawing, Vector2 at)
    {
        // Can't be null, since AddPicture puts a SpriteRenderer on each object it makes.
        var light = AddPicture(term, drawing, at, LightOrder).Get<SpriteRenderer>()!;
        // Hidden by its alpha alone, so whoever holds the renderer can bring it up through its
        // color.
        light.Color = Color.White.WithAlpha(0);
        return light;
    }

    private static CrystalsPotion AddPotion(SceneObject scroll, PotionColor color)
    {
        // The drawing's name comes from game and color, and is loaded without the room's folder,
        // unlike the signs and numbers.
        var drawing = FileNames.Of(GameType.Crystals, color);
        var potion = scroll.Add(drawing, at: (Potion, 0));
        var picture = potion.Add("Picture", new SpriteRenderer { Sprite = Content.Art(drawing), Order = SignOrder });
        // Set on the child, so that it multiplies with the potion's own scale: 2.2 times 0.416 is
        // about 0.92.
        picture.Transform.Scale = Vector3.One * PotionSize;
        return potion.Add(new CrystalsPotion { color = color });
    }

    /// <summary>
    /// The drawing's name also becomes the object's name. Only lights and check marks pass an order
    /// of their own.
    /// </summary>
    private static SceneObject AddPicture(SceneObject parent, string drawing, Vector2 at, int order = SignOrder) =>
        parent.Add(drawing, at: at, new SpriteRenderer { Sprite = CrystalsRoom.Art(drawing), Order = order });
}
