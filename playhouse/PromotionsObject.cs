using Playhouse.Services;

namespace Playhouse;

/// <summary>Knows the publisher's other apps. It outlives all scenes.</summary>
internal static class PromotionsObject
{
    public static SceneObject Make() => new("Promotions", new AdController
    {
        adJsonProperties = [new(AdvertisingKeysConfiguration.MoreApps)],
        _initBySelfOnStart = true,
    });
}
