namespace Playhouse.Games.ColoringByTask;

/// <summary>Takes a photo of what is to be shared.</summary>
internal interface IShareScreenShotCreator
{
    void CreateScreenShot();

    Texture GetScreenShotTexture();
}
