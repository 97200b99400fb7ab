/*
 * Builds the robot from one table of pieces. The constructor goes through the table once, and for
 * each piece lays a shadow, a target with a hidden highlight, and a draggable picture that hangs
 * from a joint. What looks pieces up by name, such as the paint, the face, the chest and the eyes,
 * is wired after that loop, because only then do the pieces exist. RobotGame takes the targets,
 * the limbs' animator and the reactions from here and connects them to the puzzle.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// The robot: joints that its animator turns, a piece on each, and behind them the shadows that show where the pieces go.
/// </summary>
internal sealed class RobotFigure
{
    /// <summary>The scale at which the head just fits into a shelf.</summary>
    private const float LooseScale = 0.76f;

    /// <summary>A drop counts this far around a piece's place.</summary>
    private const float Leeway = 0.5f;

    // Places are in the world. Twins share a tag, so that an arm on the wrong side finds its own.
    private static readonly Piece[] _pieces =
    [
        new("LeftLeg", "leg-left", "Leg", Home: (-1.03f, -2.97f), Pivot: (-0.76f, -2.32f), Order: 2, Tilt: -10),
        new("RightLeg", "leg-right", "Leg", Home: (1.03f, -2.97f), Pivot: (0.76f, -2.32f), Order: 2, Tilt: 10),
        new("Body", "body", "Body", Home: (0, -1.04f), Pivot: (0, -2.32f), Order: 6, Tilt: 5),
        new("LeftArm", "arm-left", "Arm", Home: (-2.37f, -1.43f), Pivot: (-1.66f, -0.58f), Order: 4, Tilt: -12, On: "body"),
        new("RightArm", "arm-right", "Arm", Home: (2.37f, -1.43f), Pivot: (1.66f, -0.58f), Order: 4, Tilt: 12, On: "body"),
        new("Head", "head", "Head", Home: (0, 1.73f), Pivot: (0, 0.24f), Order: 8, Tilt: 0, On: "body"),
    ];

    /// <summary>Paints for a piece: its metal, and its claw, shoe or lamp.</summary>
    private static readonly string[] _paints =
    [
        "#6fd3b5 #f2645a", $"{Dyes.Sky} {Dyes.Orange}", $"{Dyes.Violet} {Dyes.Mint}", $"{Dyes.Orange} {Dyes.Sky}",
        $"{Dyes.Pink} {Dyes.Violet}", $"{Dyes.Grass} {Dyes.Red}",
    ];

    private static readonly Color _shadow = Color.Parse("#8badd4");
    private static readonly Color _light = Color.Parse("#fff0a8");

    /// <summary>
    /// The tint begins and ends at white, so the loop closes without a jump.
    /// </summary>
    private static readonly Clip _glow = new("glow", 0.9f,
        Clip.Tint(Clip.Middle, (0, Color.White), (0.45f, Color.Parse("#ffe9a0")), (0.9f, Color.White)))
    { Loops = true };

    /// <summary>
    /// Parent of the joints, directly or through the body, and the object in which Part searches.
    /// </summary>
    private readonly SceneObject _robot;

    public RobotFigure(SceneObject root)
    {
        var shadows = root.Add("Shadows");
        Targets = root.Add("Targets", new Animator(new AnimatorMachine { States = [new("glow", _glow)] }));
        _robot = root.Add("Robot", new BoxCollider { Offset = (0, -0.7f), Size = (5, 7) });
        Limbs = _robot.Add(new Animator(RobotAnimations.Limbs));
        Reactions = _robot.Add(new RobotReactions { _beep = _robot.AddSound("robot-beep"), _shadows = shadows });

        // The table's order counts: the arms and the head hang on the joint "body", which AddPiece
        // looks up, so the body has to be added before them.
        foreach (var piece in _pieces)
        {
            shadows.Add(Props.Shadow(piece.Drawing, _shadow), piece.Home);
            AddPiece(piece, AddTarget(piece));
        }
        // Sorted from the highest Order to the lowest: head (8), body (6), arms (4), legs (2). The
        // sort is stable, so of twins the left one stays first.
        _robot.Add(new RobotPaint
        {
            _colors = root.Get<ColorDealer>()!,
            _pieces =
            [
                .. _pieces.OrderByDescending(piece => piece.Order).Select(piece => Part(piece.Name).GetBelow<Figure>()!.SceneObject),
            ],
        });
        (Reactions._face, Reactions._chest) = (AnimatorOf("Head"), AnimatorOf("Body"));
        foreach (var pupil in (string[])["pupil-left", "pupil-right"])
            Part(pupil).Add(new RobotEye());
    }

    public SceneObject Targets { get; }

    public Animator Limbs { get; }

    public RobotReactions Reactions { get; }

    /// <summary>A joint, a piece, or a part of a piece's drawing.</summary>
    public SceneObject Part(string name) => _robot.Find(name)!;

    /// <summary>
    /// Finds the animator that AddPiece put on the picture, so it works only once that piece has
    /// been added.
    /// </summary>
    private Animator AnimatorOf(string piece) => Part(piece).GetBelow<Animator>()!;

    /// <summary>
    /// Returns the highlight, which starts disabled, so that AddPiece can hand it to the piece that
    /// belongs here.
    /// </summary>
    private SpriteRenderer AddTarget(Piece piece)
    {
        // The collider is as large as the shadow's drawing plus Leeway on each side, so with 0.5
        // it is one unit wider and one unit higher than the drawing.
        var shape = Content.Art($"{piece.Drawing}-shadow");
        return Targets.Add($"{piece.Name}Place", piece.Home,
                new PositionProperty { tag = piece.Tag },
                new BoxCollider { Size = shape.Shape.Size + Vector2.One * (2 * Leeway) })
            .Add(new SpriteRenderer { Sprite = shape, Color = _light, Order = SortingOrders.Shadows + 1, Enabled = false });
    }

    /// <summary>
    /// Hangs a joint at the pivot and the picture from that joint, so that turning the joint swings
    /// the piece about its pivot and not about its own middle.
    /// </summary>
    private void AddPiece(Piece piece, SpriteRenderer highlight)
    {
        var joint = (piece.On == null ? _robot : Part(piece.On)).Add(piece.Joint);
        // Set after the joint has its parent, because pivots are places in the world: the head's
        // (0, 0.24) is not meant as a distance from the body's joint at (0, -2.32).
        joint.Transform.Position = piece.Pivot;

        var picture = Content.Figure(piece.Drawing);
        // The key is made from the tag, so both arms register as "robot-Arm" and both legs as
        // "robot-Leg".
        _robot.GetAbove<ColorDealer>()!.Add($"robot-{piece.Tag}", _paints, [picture], except: ["heart"]);
        var animator = picture.Add(new Animator(RobotPieceAnimations.Of(piece.Joint)));
        // The piece's place is given from its joint: for the head (0, 1.73) - (0, 0.24) = (0,
        // 1.49), for the left leg (-0.27, -0.65).
        var drag = joint.AddDraggable(piece.Name, piece.Home - piece.Pivot,
            new DragPuzzleObjects
            {
                tagObject = piece.Tag,
                magnificationFactor = LooseScale,
                previewAngleZ = piece.Tilt,
                targetPointSprite = highlight,
            },
            picture, reach: piece.Joint == "head" ? 2.1f : 1.8f, piece.Order);
        drag.SceneObject.Add(new PuzzleSetParentDrag());
        // The snap plays on this piece's own animator and ends its swaying, while landings and
        // misses of all pieces go to the one shared Reactions.
        drag.Pasted.Add(() => animator.Play("snap"));
        drag.Pasted.Add(Reactions.ReportPiece);
        drag.Missed.Add(Reactions.ReportMiss);
    }

    /// <param name="On">The joint that carries its own.</param>
    private sealed record Piece(
        string Name, string Joint, string Tag, Vector2 Home, Vector2 Pivot, int Order, float Tilt, string? On = null)
    {
        /// <summary>
        /// Joint names double as names of drawings: "arm-left" gives "robot-arm-left", and
        /// AddTarget appends "-shadow" to that.
        /// </summary>
        public string Drawing => $"robot-{Joint}";
    }
}
