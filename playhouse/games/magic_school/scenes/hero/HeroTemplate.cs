using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon with all that it can do.</summary>
internal static class HeroTemplate
{
    public static SceneObject Make()
    {
        var raccoon = new SchoolRaccoon();
        return new SceneObject("Hero", raccoon.Body, new SortingGroup(), new HeroInScene());
    }
}
