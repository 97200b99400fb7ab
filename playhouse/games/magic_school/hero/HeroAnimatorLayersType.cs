namespace Playhouse.Games.MagicSchool;

/// <summary>Which of the raccoon's movements are seen.</summary>
public enum HeroAnimatorLayersType
{
    /// <summary>It arrives at the school for the first time.</summary>
    StartSceneAnimationLayers = 0,
    MenuLayers = 1,
    DressingLayers = 2,
}
