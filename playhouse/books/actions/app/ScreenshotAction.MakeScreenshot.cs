namespace Playhouse.Books;

public sealed partial class ScreenshotAction
{
    /// <summary>Writes the screen into a file once, as it is at the end of this frame.</summary>
    internal sealed class MakeScreenshot : Component
    {
        internal string path = "";
        internal bool isDone;

        /// <summary>The file is there.</summary>
        internal bool isWritten;

        protected override void OnStart() => Take().Forget();

        private async Task Take()
        {
            await Wait.EndOfFrame;
            var picture = Screen.TakeScreenshot();
            isWritten = await SafeFile.InBackground(() => SafeFile.Write(path, PictureFile.ToJpeg(picture)));
            isDone = true;
        }
    }
}
