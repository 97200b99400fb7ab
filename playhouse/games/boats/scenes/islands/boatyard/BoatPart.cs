/*
 * Lists the parts from which boats are built, and makes each as an object that hangs from a hook
 * and can be dragged. Make fits the picture to the hook, then adds the touch area, the working
 * clip and the DragShipSide that carries the part's data. Hulls also go through AddWater, which
 * gives them what they need to float and to notice extras above them.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A part of the boats that are built on the island.</summary>
/// <param name="Voice">The sound that it makes at work.</param>
/// <param name="Works">Plays while it is fixed to a boat.</param>
/// <param name="Foot">Its offset from the place for its kind.</param>
internal sealed record BoatPart(PartName Name, PartType Type, string Drawing, string Voice, Clip Works, Vector2 Foot = default)
{
    /// <summary>Room on a hook: larger parts hang there smaller than they are.</summary>
    private static readonly Vector2 _room = (2.7f, 1.85f);

    /// <summary>The least that a small finger hits.</summary>
    private const float Fingertip = 1.3f;

    /// <summary>
    /// These clips must stay above All: static fields are set from top to bottom, and parts listed
    /// before their clip would get null. The turn is linear and a full circle, so the blades keep
    /// an even speed across the loop.
    /// </summary>
    private static readonly Clip _turns = Working(0.9f, Turn("blades", Key.Linear(0, 0), Key.Linear(0.9f, -360)));
    private static readonly Clip _blinks = Working(4, Scale("eyes", Blinks.At(0.6f, 2.4f, 2.7f)));
    private static readonly Clip _waves = Working(2, Turn("flag", ToAndFro(2, 3, -5, 7)), Turn("sail", ToAndFro(2, 1, -2, 2)));
    private static readonly Clip _puffs = Working(1.4f, Stretch("chimney", ToAndFro(1.4f, 2, 1, 1.14f)));
    private static readonly Clip _sways = Working(2.4f, Turn("balloon", ToAndFro(2.4f, 1, -7, 7)));
    private static readonly Clip _flashes = Working(2, Fade("light", ToAndFro(2, 2, 1, 0)));

    private static readonly Clip _flaps = Working(1.2f,
        Turn("wing-left", ToAndFro(1.2f, 2, -7, 9)), Turn("wing-right", ToAndFro(1.2f, 2, 7, -9)));

    /// <summary>Three of each kind.</summary>
    public static BoatPart[] All { get; } =
    [
        new(PartName.BodyBoat, PartType.Body, "hull-boat", "planks-knock", _blinks),
        new(PartName.BodyRaceBoat, PartType.Body, "hull-racer", "horn", _blinks),
        new(PartName.BodySub, PartType.Body, "hull-sub", "submarine-ping", _blinks, Foot: (0, 0.15f)),

        new(PartName.MastSail, PartType.Mast, "mast-sail", "sail-flap", _waves),
        new(PartName.MastCabine, PartType.Mast, "mast-cabin", "stall-bell", _puffs),
        new(PartName.MastWing, PartType.Mast, "mast-wing", "gull-flap", _flaps),

        new(PartName.AllPropellerMain, PartType.Propellers, "drive-big", "yard-fan", _turns),
        new(PartName.PropellerMain, PartType.Propellers, "drive-small", "yard-screw", _turns),
        new(PartName.Wheel, PartType.Propellers, "drive-wheel", "yard-paddle", _turns),

        new(PartName.Flag, PartType.Upgrades, "extra-flag", "kite-flap", _waves, Foot: (0.3f, 0)),
        new(PartName.Police, PartType.Upgrades, "extra-siren", "yard-siren", _flashes, Foot: (-0.2f, 0)),
        new(PartName.Balloon, PartType.Upgrades, "extra-balloon", "duck-squeak", _sways, Foot: (-0.5f, 0)),
    ];

    /// <summary>
    /// Throws unless exactly one part has the name, so each name may be listed just once.
    /// </summary>
    public static BoatPart Of(PartName name) => All.Single(part => part.Name == name);

    /// <param name="bottom">The height of its hook's end, from which it hangs.</param>
    public SceneObject Make(ConstuctorManager manager, float bottom)
    {
        var part = Content.Figure(Drawing);
        part.Layer = Layers.Draggables;
        // Finished boats sail past behind the child's own.
        part.Add(new SortingGroup { Order = Type == PartType.Body ? ConstantsBoat.onSceneOrder - 1 : 0 });
        var bounds = part.PictureBounds();
        Vector2 middle = bounds.Center, size = bounds.Size;
        // The tighter side decides, and small parts are never enlarged. A picture of 5.4 by 1.85
        // gets min(1, 0.5, 1) = 0.5.
        var scale = MathF.Min(1, MathF.Min(_room.X / size.X, _room.Y / size.Y));
        part.Transform.Scale = new Vector3(scale, scale, 1);
        // Centres the picture below the hook and puts its top edge at bottom. With a middle of 1,
        // a height of 2, a scale of 0.5 and a bottom of -1, y is -2, and the top is at -2 + 2 *
        // 0.5 = -1.
        part.Transform.LocalPosition = (-middle.X * scale, bottom - (middle.Y + size.Y / 2) * scale);
        // The box shrinks with the part, so the fingertip is divided by the scale: at 0.5 it is
        // 2.6 here and 1.3 on the hook.
        part.Add(new BoxCollider { Size = Vector2.Max(size, (Fingertip / scale, Fingertip / scale)), Offset = middle, IsTrigger = true });
        part.Add(new ClipPlayer { Clips = [Works] });
        part.Add(new DragShipSide
        {
            _manager = manager,
            partType = Type,
            partName = Name,
            _foot = Foot,
            _size = size,
            _voice = Content.Sound(Voice),
            _snap = Content.Sound("snap-in"),
            _plop = Content.Sound("splash"),
        });
        if (Type == PartType.Body)
            AddWater(part, manager, size, middle);
        return part;
    }

    /// <summary>What lets a hull float, and what extras feel over it.</summary>
    private static void AddWater(SceneObject hull, ConstuctorManager manager, Vector2 size, Vector2 middle)
    {
        const float Above = 2.6f;
        const float Draught = 0.62f;
        const float Length = 3.4f;

        var bottom = middle.Y - size.Y / 2;
        // The weight sits at the lowest point of the picture.
        hull.Add(new Body { Kind = BodyKind.Kinematic, CenterOfMass = (0, bottom) });
        // A third of it is below the water line.
        var keel = new BoxCollider { Size = (Length, 3 * Draught), Offset = (0, bottom + 1.5f * Draught), Friction = 0.05f };
        // The keel starts switched off, so a hull on its hook does not collide with anything
        // through it.
        keel.Enabled = false;
        var touchReaction = new TouchReaction { _reaction = () => manager.AnswerTap(hull.Get<DragShipSide>()!) };
        hull.Add(DragShipSide.Keel, keel, touchReaction).Layer = Layers.Floats;
        // Raising the centre by half of Above keeps the lower edge at the hull's bottom, so the
        // extra 2.6 lies wholly over the picture.
        var air = new BoxCollider { Size = (size.X, size.Y + Above), Offset = (0, middle.Y + Above / 2), IsTrigger = true };
        hull.Add(DragShipSide.Air, air).Tag = ConstantsBoat.miniBoatTag;
        hull.Add("Bubbles", at: (0, bottom + 0.4f), BoatFittings.MakeBubbles());
    }

    /// <summary>
    /// Gives each clip the same name, so that one name starts the movement of any part.
    /// </summary>
    private static Clip Working(float seconds, params ReadOnlySpan<ClipItem> moves) =>
        new(DragShipSide.Works, seconds, moves) { Loops = true };
}
