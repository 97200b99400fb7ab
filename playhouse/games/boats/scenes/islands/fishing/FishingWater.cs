namespace Playhouse.Games.Boats;

/// <summary>The water below the jetty, with three lanes of things that swim from edge to edge of the picture.</summary>
internal static class FishingWater
{
    /// <summary>The lanes from the highest to the lowest, each with its height above the water line.</summary>
    private static readonly (float Y, LineDirection Direction, int Slots)[] _lanes =
        [(-1.25f, LineDirection.Right, 3), (-2.75f, LineDirection.Left, 4), (-4.2f, LineDirection.Right, 3)];

    /// <summary>How far outside the picture things come and go.</summary>
    private const float OutOfSight = 1.1f;

    /// <summary>Farther from a finger than all that lies in the water.</summary>
    private const float Depth = 1;

    /// <summary>How many bubbles rise at each touch.</summary>
    private const int BubbleCount = 5;

    public static FishingAreaController Make(IslandView view, FishingDraggableHook hook, FishingHero raccoon)
    {
        var (left, right, bottom) = (view.Left - OutOfSight, view.Right + OutOfSight, view.Bottom);
        var water = new SceneObject("Fishing water", Surface()) { Layer = Layers.Draggables };
        water.Transform.LocalPosition = (0, 0, Depth);
        water.Add(ConstantsBoat.backWater, Surface());
        var area = new FishingAreaController
        {
            fishingHook = hook,
            fishingHero = raccoon,
            _collectingObjects = Catches.Prizes,
            _penalizingObjects = Catches.Junk,
            movementLines = [.. _lanes.Select((lane, i) => new MovementLine(i, Edge(left, lane.Y), Edge(right, lane.Y), lane.Direction))],
            slots = [.. _lanes.SelectMany((lane, i) => Enumerable.Range(0, lane.Slots).Select(slot => MakeSlot(i, slot)))],
        };
        water.Add(area);
        var bubbles = water.Add("Bubbles", Bubbles()).Get<ParticleEmitter>()!;
        area._onTouch.Add(place =>
        {
            bubbles.EmitAt(place, BubbleCount);
            Content.Sound("bubble").PlayOnce(volume: 0.5f);
        });
        water.Add(hook.SceneObject);
        return area;

        BoxCollider Surface() => new()
        {
            Size = (right - left, -bottom),
            Offset = ((left + right) / 2, bottom / 2),
            IsTrigger = true,
        };

        Transform Edge(float x, float y) => water.Add("Edge", at: (x, y)).Transform;

        FishingSlot MakeSlot(int lane, int i)
        {
            var slot = new FishingSlot { lineIndex = lane };
            // Those of one lane swim between those of the next.
            var share = (i + 0.5f + lane * 0.3f) / _lanes[lane].Slots % 1;
            water.Add("Slot", at: (Calc.Lerp(left, right, share), _lanes[lane].Y), slot);
            return slot;
        }
    }

    private static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("boats/bubble-small")],
        Order = ObjectDrag.HeldOrder,
        Shape = new RoundShape { Size = (0.5f, 0.5f) },
        Rate = 0,
        Life = (0.5f, 0.9f),
        Speed = (0.2f, 0.8f),
        Size = (0.3f, 0.8f),
        Force = (0, 2.5f),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 0.8f), (1, 0)] },
    };
}
