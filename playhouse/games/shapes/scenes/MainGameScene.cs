using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>The field of the three games with levels.</summary>
internal sealed class MainGameScene : FieldScene
{
    protected override string Game => Manager.GameType.ToLowerInvariant();

    private static GameManager Manager => Configurations.Get<GameManager>(nameof(GameManager))!;

    protected override PieceField AddField(SceneObject root, Camera camera, Narrator narrator, Figure backdrop)
    {
        root.AddToys(Game, backdrop);
        var field = new GameField
        {
            mShapeColors = ShapeTables.Colors,
            mShapeSizes = ShapeTables.Sizes,
            mShapeSpeeds = ShapeTables.Speeds,
            mSnapRange = PieceObjects.SnapRange,
            mShowShapeClip = Sound("pop-small"),
            mShowHoleClip = Sound("bubble"),
            _corner = root.AddWalls(camera),
        };
        root.Add("Field", field, new ShapeAudio
        {
            mGameField = field,
            mShapeSounds = ShapeWords.All,
            mShapeDescriptions = ShapeTables.Descriptions,
            _narrator = narrator,
        });
        field.LevelCompleteEvent.Add(_ => narrator.SayNext(SpeechType.Ending));
        root.Add("Starter", new GameStarter { mGameManager = Manager, mGameField = field });
        return field;
    }
}
