using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>
/// A network drive that is away for some seconds answers with errors, and still has all files: so whoever reads one tries again until it is
/// back. Only reading tells, as a full disk refuses for good what is written.
/// </summary>
[SuppressMessage("ApiDesign", "RS0030", Justification = "Whoever needs a file waits for the disk anyway")]
internal sealed class DriveRetry
{
    /// <summary>In milliseconds. Where one file was waited for in vain, nobody waits for the next ones: the disk may be damaged.</summary>
    private const int Pause = 60_000;

    private long _pausesUntil;

    /// <summary>In milliseconds, from the first error on.</summary>
    public int LongestWait { get; set; } = 5000;

    /// <summary>Throws what the last try did. A file that isn't there, or that belongs to somebody else, keeps nobody waiting.</summary>
    public T Read<T>(Func<T> step)
    {
        long? end = null;
        while (true)
            try
            {
                return FileRetry.Run(step);
            }
            catch (IOException error) when (error.GetType() == typeof(IOException) && !SharedFile.IsInUse(error) && MayTryAgain(ref end))
            {
                Thread.Sleep(50);
            }
    }

    /// <summary>What couldn't be read now can be: the disk is well, and the drive is back.</summary>
    public void EndPause() => _pausesUntil = 0;

    /// <summary>For whoever is about to write this file, whether it is there or not.</summary>
    public void Await(string path)
    {
        try
        {
            Read(() =>
            {
                // Systems remember for a while what a file looks like. Only opening it asks the drive.
                if (!SafeFile.IsMissing(path))
                    SharedFile.Open(path).Dispose();
                return true;
            });
        }
        catch (Exception error) when (SafeFile.IsFromDisk(error))
        {
            // Whoever writes it finds out.
        }
    }

    private bool MayTryAgain(ref long? end)
    {
        var now = Environment.TickCount64;
        var isPausing = now < _pausesUntil;
        end ??= isPausing ? now : now + LongestWait;
        if (now < end)
            return true;
        if (!isPausing)
            _pausesUntil = now + Pause;
        return false;
    }
}
