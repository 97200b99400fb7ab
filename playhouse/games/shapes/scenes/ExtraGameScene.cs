using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>The endless game: shapes fall into bed, unless they find their holes before.</summary>
internal sealed class ExtraGameScene : FieldScene
{
    /// <summary>How high the floor is: in the pillows, so that whoever lands on them sinks in a little.</summary>
    private const float Floor = -4.2f;

    private const float Depth = 3;

    protected override string Game => "extra";

    protected override PieceField AddField(SceneObject root, Camera camera, Narrator narrator, Figure backdrop)
    {
        var field = new ExtraGameField
        {
            mColors = ExtraTables.Colors,
            mFormIds = ExtraTables.Forms,
            mEvolution = ExtraTables.Evolution,
            mShapeScale = 0.8f,
            mSnapRange = PieceObjects.SnapRange,
            SpawnPoints = ExtraTables.SpawnPoints,
            HolePoints = ExtraTables.HolePoints,
            mShowAudioClip = Sound("pop-small"),
            mLostAudioClip = Sound("pillow"),
        };
        var floor = new BoxCollider { Size = (2 * camera.HalfWidth, Depth), Offset = (0, Floor - Depth / 2) };
        root.Add(new SceneObject("Field", field, floor) { Layer = Layers.ShapeWalls });
        field._ended.Add(() => narrator.SayNext(SpeechType.Praise));
        root.AddBedToys(field, backdrop);

        var quilt = backdrop.Part("quilt");
        quilt.SetParent(root);
        quilt.Add(new SortingGroup { Order = PieceObjects.OrderAbove });
        return field;
    }
}
