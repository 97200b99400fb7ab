namespace Playhouse.Core;

/// <summary>Fetches pictures into files, each until it is there once. What goes wrong, <see cref="SendErrorSignal"/> tells.</summary>
public static class TextureDownloader
{
    private const int MaxBytes = 8 << 20;

    private static readonly byte[] _signature = [0x89, (byte)'P', (byte)'N', (byte)'G'];

    /// <param name="imageProps">The address of each picture by the path of its file.</param>
    public static async Task StartLoadPack(Dictionary<string, string> imageProps)
    {
        foreach (var (path, address) in imageProps)
            await LoadTexture(address, path);
    }

    public static async Task LoadTexture(string urlToDownload, string pathToSave)
    {
        // A list that was kept from before may name pictures, though now nobody may be asked.
        if (AppSettings.ConnectivityCheck == "" || InternetChecker.Instance?.IsInternetAvailable() != true)
        {
            Log.Warn("error network");
            return;
        }
        if (File.Exists(pathToSave))
            return;
        var request = new WebRequest(urlToDownload) { Timeout = WebRequestSender.Timeout, SizeLimit = MaxBytes };
        await request.Send();
        if (request.Error != null)
            SendError($"url - {urlToDownload}\n error: {request.Error}");
        else
            await SaveTexture(request.Bytes, pathToSave);
    }

    /// <summary>Only PNG pictures, and only below the game's own folders.</summary>
    public static async Task SaveTexture(byte[] data, string path)
    {
        if (!TrustedLocations.IsOwnFile(path) || !await SafeFile.InBackground(() => IsPicture(data) && SafeFile.Write(path, data)))
            SendError("cant save data texture to " + path);
    }

    public static void SendError(string message) =>
        Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage(message, nameof(TextureDownloader), "", 0));

    /// <summary>Networks that ask for a password answer every request with their own page, which would stay for ever.</summary>
    private static bool IsPicture(byte[] data)
    {
        if (!data.AsSpan().StartsWith(_signature))
            return false;
        try
        {
            // Whoever shows it reads it again, so this copy takes as little memory as it can.
            using var picture = PictureFile.ReadTexture("", data, room: Vector2.One);
            return true;
        }
        catch (InvalidDataException error)
        {
            Log.Warn(error.Message);
            return false;
        }
    }
}
