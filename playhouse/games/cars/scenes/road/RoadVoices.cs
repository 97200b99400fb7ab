using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>What is heard from some houses beside the road as the car comes by.</summary>
internal static class RoadVoices
{
    private const float Notices = 9;

    /// <summary>Null for a thing that is silent.</summary>
    public static SceneObject? Of(string drawing) => drawing switch
    {
        "house-school" => new("School bell", CarTriggerZone.Between(-Notices, 0),
            new SoundSource { Clip = Content.Sound("bell"), Volume = 0.5f }, new SoundOnTrigger()),
        "house-farm" => new("Sheep", CarTriggerZone.Between(-Notices, 0), new Sound { clip = Content.Sound("baa") }, new SoundOnCollider()),
        _ => null,
    };
}
