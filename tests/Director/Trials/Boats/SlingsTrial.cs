using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>A short sea with all that flings boats. "run CallFriend" brings the friend who sails by, "run FallNight" the night.</summary>
internal sealed class SlingsTrial : SurfaceTrial
{
    private const float Distance = 56;

    protected override void AddThings(SceneObject root)
    {
        AddInTurn(root, Distance, SlingPalm.AsTemplate(), ElasticCatapult.AsTemplate(), Springboard.AsTemplate());
        root.Add("Friend's turn", new GenerateBoat { _templates = [TubFriend.AsTemplate()] }, new FriendCall(), new NightFall());
    }

    private sealed class FriendCall : Component
    {
        private const string CallFriend = "CallFriend";

        protected internal override void OnEnable() => DeveloperOverlay.AddAction(CallFriend, Get<GenerateBoat>()!.Generate);

        protected internal override void OnDisable() => DeveloperOverlay.RemoveAction(CallFriend);
    }
}
