using Playhouse.Games.Boats;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The base of tests that sail a boat through the whole scene.</summary>
public abstract class SailingTests : GameTests
{
    private protected static BoatDrag Boat => BoatDrag.instance!;

    private protected void SailOut(string boat, IslandType port = IslandType.BoatStandart)
    {
        Open(GlobalSceneManager.Menu);
        DefaultBoat.Choose(boat, port);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Sea);
        WaitForBoat();
    }

    private protected void WaitForBoat() => PlayUntil(() => BoatDrag.instance is { isTouchable: true });

    /// <summary>Puts the boat beside an island, and waits for the button that opens it.</summary>
    /// <param name="aside">From the island to the boat.</param>
    private protected void ComeNear(string game, float aside)
    {
        WaitForBoat();
        Boat.Transform.SetPositionXY(Scenes.Find($"Island {game}(copy)")!.Transform.Position.X + aside, Boat.yPosition);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Running.Play(1);
    }

    /// <summary>What a game on an island may change, and must give back.</summary>
    private protected sealed record Sea(
        bool FacesRight, int Raccoons, bool IsHeroOnBoard, bool TakesThings, bool HasHelm, bool HasCeiling, bool MultiTouch,
        float Zoom, Vector2 Limits, float Share, float Offset, bool FollowsX, Curve Way, Transform? Leader)
    {
        public static Sea Now
        {
            get
            {
                var camera = LinkPositionCamera.Instance!;
                return new(
                    Boat.Transform.Right.X > 0.9f, Scenes.FindAll<Figure>().Count(static one => one.Data?.Name.EndsWith("raccoon") == true),
                    Hero.instance!.SceneObject.ActiveInTree, DropToBoat.Instance!.canDropInOrDropOut, BoatFloat.instance!.Enabled,
                    BoatSceneController.instance!.topCollider.SceneObject.Active, Touches.MultiTouch,
                    Camera.Main!.Size, camera.yLimitMinMax, camera.yParallax, MathF.Round(camera.yOffset, 3),
                    camera.CanChangeByX, camera.yCurve, camera.target);
            }
        }
    }
}
