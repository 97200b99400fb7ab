using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A round sign on a spring that bows to the car. It stands behind the road at its origin.</summary>
internal static class WobblySign
{
    private const float Notices = 30;

    public static SceneObject Make()
    {
        var sign = new SceneObject("Sign",
            CarTriggerZone.Between(-Notices, 6), new AnimationObjectOnDetect(),
            new Sound { clip = Content.Sound("cars/sign-wobble") }, new SoundOnCollider(),
            RoadFigure.Make("cars/sign-wobble", RoadSortingOrders.Scenery, size: 1.5f).Swells("cars/sign-wobble", by: 0.2f));
        // It tips over from its foot.
        sign.Transform.LocalPosition = (0, RoadGround.Foot);
        return sign;
    }
}
