/*
 * Hands the menu's choice to the field on start: the game type is loaded first, then the level
 * begins; without manager or field nothing happens.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Plays the level that was chosen in the menu.</summary>
public sealed class GameStarter : Component
{
    internal GameManager? mGameManager;
    internal GameField? mGameField;

    protected override void OnStart() => StartGame();

    public bool StartGame()
    {
        if (mGameManager == null || mGameField == null)
            return false;
        mGameField.Load(mGameManager.GameType);
        mGameField.StartLevel(mGameManager.LevelId);
        return true;
    }
}
