using SkiaSharp;
using static SDL.SDL3;
using Buffer = HarfBuzzSharp.Buffer;

namespace Stage;

/// <summary>The libraries that come with the program, but are loaded by the system.</summary>
internal static class NativeLibraries
{
    /// <summary>Why SDL can't be used, so that there is neither a window nor its message box; null when it can.</summary>
    public static CopyFault? FindSdlFault() => FaultOf("SDL3", static () => SDL_GetVersion());

    /// <summary>Why one of them can't be used; null when all can.</summary>
    public static CopyFault? FindFault() =>
        FindSdlFault()
        ?? FaultOf("SkiaSharp", static () => _ = SkiaSharpVersion.Native)
        ?? FaultOf("HarfBuzzSharp", static () => new Buffer().Dispose());

    /// <param name="call">Any call of it, so that it is looked for just as the game will.</param>
    private static CopyFault? FaultOf(string name, Action call)
    {
        try
        {
            // Linux loads even a library that was cut short, and ends the program where it needs the rest. Other systems refuse it.
            var file = Path.Combine(AppContext.BaseDirectory, $"lib{name}.so");
            if (File.Exists(file))
                FileHead.Check(file);
            call();
            return null;
        }
        catch (Exception error)
        {
            // That it is missing may come as the cause of another error. Windows doesn't name one that was cut short.
            var cause = error.GetBaseException();
            return new CopyFault($"The library {name} can't be used: {cause.Message}", SharedFile.IsInUse(cause));
        }
    }
}
