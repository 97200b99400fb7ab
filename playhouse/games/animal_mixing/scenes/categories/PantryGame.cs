using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.EndingTween;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Eat or wear: vegetables go into the rabbit's basket, clothes into the tiger's wardrobe.</summary>
internal sealed class PantryGame() : CategoriesGame("Pantry", tune: "pantry-tune")
{
    // From back to front; the shadows lie between the furniture and what is put into it.
    private const int RabbitOrder = -12;
    private const int FurnitureOrder = -10;
    private const int FrontOrder = 5;
    private const int FlightOrder = 10;

    private static readonly Color _shadow = Color.Parse("#c4a585");

    /// <summary>Places in the basket, counted from the middle of its front rim.</summary>
    private static readonly Spot[] _vegetables =
    [
        new("carrot", (-2.32f, 0.92f), Scale: 0.88f),
        new("broccoli", (-0.86f, 0.9f), Scale: 0.84f),
        new("tomato", (0.87f, 0.72f), Scale: 0.74f),
        new("aubergine", (2.36f, 1.02f), Scale: 0.8f),
    ];

    /// <summary>Places in the wardrobe, counted from the floor between its feet.</summary>
    private static readonly Spot[] _clothes =
    [
        new("shirt", (-1.12f, 5.59f), Scale: 0.97f) { Colors = ["#45c7a6", Dyes.Red, Dyes.Sky, Dyes.Orange] },
        new("dress", (1.14f, 5.4f), Scale: 0.97f) { Colors = ["#ff86a8", Dyes.Violet, Dyes.Mint, Dyes.Sky], WornAt = (0, -0.22f) },
        new("dungarees", (-1.12f, 2.54f), Scale: 1) { Colors = ["#3f9bdc", Dyes.Red, Dyes.Violet, Dyes.Grass] },
        new("hat", (1.1f, 2.54f), Scale: 0.92f)
        {
            Colors = ["#ffd34e #f2574d", $"{Dyes.Mint} {Dyes.Violet}", $"{Dyes.Sky} {Dyes.Orange}", $"{Dyes.Pink} {Dyes.Sky}"],
            WornScale = 0.72f,
            WornAt = (0, 0.1f),
        },
    ];

    private static readonly Kind _food = new(
        DragSide.Left, PasteTweenType.Jump, TypeEndTween.Vegetables, PantryAnimations.Vegetable, "hop");

    private static readonly Kind _wear = new(
        DragSide.Right, PasteTweenType.Move, TypeEndTween.Wear, PantryAnimations.Garment, "pantry-hanger");

    public override string Folder => "pantry";

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-pantry"])];

    protected override void Furnish(SceneObject root, ObjectsController controller)
    {
        AddRoom(root);
        var (kitchen, bedroom) = AddZones(root);

        var rabbit = AddRabbit(root);
        Stand(root, "pantry-table", at: (-5.88f, -4), FurnitureOrder);
        var basket = AddBasket(root);
        var vegetables = Array.ConvertAll(_vegetables, spot => AddThing(controller, basket, spot, _food));

        var wardrobe = AddWardrobe(root);
        var clothes = Array.ConvertAll(_clothes, spot => AddThing(controller, wardrobe, spot, _wear));
        var tiger = AddTiger(root);

        DressUp(controller, tiger, clothes);

        React(rabbit, kitchen, own: vegetables, others: clothes, wishSound: "pantry-mmm", thanksSound: "pantry-munch");
        React(tiger, bedroom, own: clothes, others: vegetables, wishSound: "pantry-growl", thanksSound: "pantry-hanger");
        foreach (var vegetable in vegetables)
            vegetable.Landed.Add(basket.Get<TouchReaction>()!.React);
    }

    private static void AddRoom(SceneObject root)
    {
        var room = root.AddBackdrop("pantry-room");
        room.Part("sun").WithTouchReaction(Movements.Spin, "star", idle: PantryAnimations.Beam);
        room.Part("plant").WithTouchReaction(Movements.Wobble, "rustle");
        room.Part("pan").WithTouchReaction(PantryAnimations.OnItsNail, "pantry-pan");
        room.Part("pot-lid").WithTouchReaction(PantryAnimations.Rattle, "pantry-lid", idle: PantryAnimations.Rattle);
        room.Part("mirror").WithTouchReaction(PantryAnimations.OnItsNail, "sparkle");
    }

    /// <summary>Adds the two drop zones. Each reaches from beside the bubble to beyond the edge of the screen.</summary>
    private static (Collider Left, Collider Right) AddZones(SceneObject root)
    {
        var (left, right) = (root.Add("Kitchen"), root.Add("Bedroom"));
        var edges = root.Add("Edges", new Canvas { Camera = Camera.Main });
        root.Add(new ChangePositionByScreenSize
        {
            left = edges.Add("LeftEdge", LayoutRect.At(Alignment.Left, (0, 0), (0, 0))).Transform,
            right = edges.Add("RightEdge", LayoutRect.At(Alignment.Right, (0, 0), (0, 0))).Transform,
            leftSide = [left.Transform],
            rightSide = [right.Transform],
        });
        return (left.AddZone(nameof(DragSide.Left), Rect.Between((-12, -6), (0, 6))),
            right.AddZone(nameof(DragSide.Right), Rect.Between((0, -6), (12, 6))));
    }

    private static SceneObject AddRabbit(SceneObject root)
    {
        // Small enough for its ears to stay in the picture when it jumps.
        var rabbit = Stand(root, "pantry-rabbit", at: (-5.95f, -1.3f), RabbitOrder, scale: 0.92f);
        AddTouchReaction(rabbit, PantryAnimations.Rabbit, "pantry-giggle", Rect.Between((-1.4f, 0.5f), (1.4f, 5.8f)));
        rabbit.Add(new EndingTween { typeEndFinalTween = TypeEndTween.Jump });

        // The spoon stays upright whatever the arm does, and passes before the napkin, with the paw that holds it.
        var spoon = rabbit.Find("spoon")!;
        spoon.Add(new Constraint(root.Transform) { Moves = false });
        foreach (var part in spoon.Parent!.Transform.Children)
            part.Get<SpriteRenderer>()!.Order = 1;
        return rabbit;
    }

    private static SceneObject AddBasket(SceneObject root)
    {
        var basket = root.Add("Basket", at: (-5.88f, -3));
        // The inside feels touches by itself, behind the vegetables.
        Stand(basket, "pantry-basket-back", at: (0, 0), FurnitureOrder).Add(new BoxCollider { Offset = (0, 1.2f), Size = (6.6f, 2.4f) });
        Stand(basket, "pantry-basket-front", at: (0, 0), FrontOrder);
        AddTouchReaction(basket, PantryAnimations.Basket, "pantry-wicker", Rect.Between((-3.3f, -1.3f), (3.3f, 0.1f)));
        return basket;
    }

    private static SceneObject AddWardrobe(SceneObject root)
    {
        var wardrobe = root.Add("Wardrobe", at: (5.48f, -3.34f));
        var figure = Stand(wardrobe, "pantry-wardrobe", at: (0, 0), FurnitureOrder);
        AddTouchReaction(figure, PantryAnimations.Wardrobe, "knock", Rect.Between((-3, 0), (3, 8.1f)));
        figure.Add(new EndingTween { typeEndFinalTween = TypeEndTween.Swing });
        return wardrobe;
    }

    private static SceneObject AddTiger(SceneObject root)
    {
        var tiger = Stand(root, "pantry-tiger", at: (2.5f, -5.18f), FrontOrder);
        AddTouchReaction(tiger, PantryAnimations.Tiger, "pantry-growl", Rect.Between((-1.1f, 0), (1.1f, 3.3f)));
        tiger.Add(new EndingTween { typeEndFinalTween = TypeEndTween.Swing });
        return tiger;
    }

    /// <summary>
    /// The tiger tries on whatever is hung up. Touched in the wardrobe, a thing is worn again, or else gets another color.
    /// </summary>
    private static void DressUp(ObjectsController controller, SceneObject tiger, DraggableObject[] clothes)
    {
        var outfit = tiger.Add(new Outfit());
        var colors = controller.Get<ColorDealer>()!;
        controller.PlayBegun.Add(outfit.TakeAllOff);
        foreach (var (garment, spot) in clothes.Zip(_clothes))
        {
            var worn = Figure($"pantry-{spot.Name}", spot.WornScale);
            foreach (var sleeve in worn.Transform.Children.Where(
                part => part.SceneObject.Name.StartsWith("sleeve", StringComparison.Ordinal)))
                sleeve.SceneObject.Active = false;
            outfit.Add(spot.Name == "hat" ? "hat" : "costume", worn, spot.WornAt);

            var hung = garment._fixedPosition.SceneObject.GetBelow<Figure>(Search.All)!.SceneObject;
            colors.Add(spot.Name, spot.Colors, [garment.SceneObject.GetBelow<Figure>(Search.All)!.SceneObject, hung, worn]);
            garment.Landed.Add(() => outfit.PutOn(worn));
            hung.Get<TouchReaction>()!._reaction += () =>
            {
                if (worn.Active)
                    colors.Change(hung);
                outfit.PutOn(worn);
            };
        }
    }

    private static SceneObject Stand(SceneObject parent, string drawing, Vector2 at, int order, float scale = 1)
    {
        var figure = parent.Add(Figure(drawing, scale), at);
        figure.Add(new SortingGroup { Order = order });
        return figure;
    }

    /// <summary>Adds a thing twice: once to be dragged, and once hidden in its place.</summary>
    private static DraggableObject AddThing(ObjectsController controller, SceneObject furniture, Spot spot, Kind kind)
    {
        var drawing = $"pantry-{spot.Name}";
        var (placed, offered) = (Figure(drawing), Figure(drawing));
        AddTouchReaction(placed, kind.Machine, kind.Sound, Rect.Around((0, 0), (1.8f, 2.3f)));
        placed.Add(new EndingTween { typeEndFinalTween = kind.Ending });
        offered.Add(new Animator(PantryAnimations.OnOffer));

        var place = furniture.Add($"{spot.Name}-place", spot.At, new Animator(PantryAnimations.Place),
            new SceneObject("Shadow", Props.Shadow(drawing, _shadow)), new SceneObject("Thing", placed) { Active = false });
        place.Transform.Scale = (spot.Scale, spot.Scale, 1);

        var thing = new DraggableObject
        {
            _fixedPosition = place.Transform,
            _dragSide = kind.Side,
            _pasteTweenType = kind.Flight,
            _scaleInSelector = 1.15f,
        };
        return AddThing(controller, spot.Name, thing, offered, FlightOrder);
    }

    /// <summary>An animal longs for its own things and thanks for them, waves when they go astray, and declines the others.</summary>
    private static void React(
        SceneObject animal, Collider zone, DraggableObject[] own, DraggableObject[] others, string wishSound, string thanksSound)
    {
        var (animator, wish, thanks) = (animal.Get<Animator>()!, animal.AddSound(wishSound), animal.AddSound(thanksSound));
        wish.Volume = 0.6f;
        foreach (var thing in own)
        {
            thing.DragStarted.Add(() => animator.Play("Wish"));
            thing.DragStarted.Add(wish.Play);
            thing.Landed.Add(() => animator.Play("Thank"));
            thing.Landed.Add(thanks.Play);
            thing.Missed.Add(() => animator.Play("Wave"));
        }
        foreach (var thing in others)
            thing.Missed.Add(() =>
            {
                if (zone.Contains(thing.DropPoint))
                    animator.Play("Decline");
            });
    }

    private sealed record Spot(string Name, Vector2 At, float Scale)
    {
        /// <summary>For a garment: its schemes for the <see cref="ColorDealer"/>.</summary>
        public string[] Colors { get; init; } = [];

        /// <summary>Scale at which a garment fits the tiger.</summary>
        public float WornScale { get; init; } = 0.85f;

        /// <summary>Where its middle is then, counted from the tiger's place for it.</summary>
        public Vector2 WornAt { get; init; }
    }

    /// <param name="Machine">Movements of the thing in its place, where it answers a touch with the sound.</param>
    private sealed record Kind(DragSide Side, PasteTweenType Flight, TypeEndTween Ending, AnimatorMachine Machine, string Sound);
}
