using System.Security.Cryptography;
using System.Text;

namespace Playhouse.Core;

/// <summary>AES with a 256-bit key in CBC mode. Password and salt never get into the log.</summary>
public static class CryptographyUtils
{
    /// <summary>The salt in the settings can be read: it is pairs of hex digits.</summary>
    internal static bool HasValidSalt => AppSettings.AutoSaveSalt is var salt && salt.Length % 2 == 0 && salt.All(char.IsAsciiHexDigit);

    private static byte[] Salt => Convert.FromHexString(AppSettings.AutoSaveSalt);

    public static byte[] Encrypt(byte[] clearData, string password) => EncryptorForWorker(password)(clearData);

    /// <summary><see cref="Encrypt(byte[], string)"/> for a thread that can't look up the salt.</summary>
    public static Func<byte[], byte[]> EncryptorForWorker(string password)
    {
        var (key, iv) = Derive(password, Salt);
        return clearData => Encrypt(clearData, key, iv);
    }

    public static byte[] Decrypt(byte[] cipherData, string password)
    {
        var (key, iv) = Derive(password, Salt);
        return Decrypt(cipherData, key, iv);
    }

    public static byte[] Encrypt(byte[] clearData, byte[] key, byte[] iv)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.EncryptCbc(clearData, iv);
    }

    public static byte[] Decrypt(byte[] cipherData, byte[] key, byte[] iv)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.DecryptCbc(cipherData, iv);
    }

    /// <summary>Makes the system load its ciphers. That takes some 10 ms, which a worker can spend before anybody waits.</summary>
    internal static void WarmUp()
    {
        var (key, iv) = Derive("", []);
        Decrypt(Encrypt([], key, iv), key, iv);
    }

    /// <summary>
    /// PBKDF1 with SHA-1 and 100 rounds, drawn out beyond its 20 bytes. The initial vector repeats some of the key: odd, but all
    /// files of earlier installations are written so.
    /// </summary>
    private static (byte[] Key, byte[] Iv) Derive(string password, byte[] salt)
    {
        var seed = SHA1.HashData([.. Encoding.UTF8.GetBytes(password), .. salt]);
        for (var round = 2; round < 100; round++)
            seed = SHA1.HashData(seed);

        var first = SHA1.HashData(seed);
        var second = SHA1.HashData([(byte)'1', .. seed]);
        var third = SHA1.HashData([(byte)'2', .. seed]);
        return ([.. first, .. second[..12]], [.. first[8..16], .. third[..8]]);
    }
}
