namespace Playhouse.Games.Dressing;

/// <summary>What is seen in the photo along with a pose.</summary>
public sealed record ScreenShotEmotionObjectContainer(int EmotionIndex, params SceneObject[] Objects);
