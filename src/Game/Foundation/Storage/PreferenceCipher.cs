using System.Security.Cryptography;
using System.Text;

namespace Arena.Game.Foundation.Storage;

/// <summary>
/// Makes stored values unreadable to the eye. The same text always gives the same result, so that entries are found again by their name.
/// It keeps honest players honest; a secret does not belong here.
/// </summary>
public sealed class PreferenceCipher : IDisposable
{
    private const PaddingMode Padding = PaddingMode.PKCS7;

    private readonly Aes _aes = Aes.Create();

    public PreferenceCipher(EncryptionSettings settings)
    {
        if (settings.KeyText.Length != EncryptionSettings.KeyLength || !Ascii.IsValid(settings.KeyText))
            throw new ArgumentException($"The encryption key must have {EncryptionSettings.KeyLength} ASCII characters.", nameof(settings));
        _aes.Key = Encoding.ASCII.GetBytes(settings.KeyText);
    }

    public string Encrypt(string text) => Convert.ToBase64String(_aes.EncryptEcb(Encoding.UTF8.GetBytes(text), Padding));

    /// <summary>Null when the text did not come from here.</summary>
    public string? Decrypt(ReadOnlySpan<char> encrypted)
    {
        var bytes = new byte[encrypted.Length];
        if (!Convert.TryFromBase64Chars(encrypted, bytes, out var length)) return null;
        try
        {
            return Encoding.UTF8.GetString(_aes.DecryptEcb(bytes.AsSpan(0, length), Padding));
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    public void Dispose() => _aes.Dispose();
}

/// <summary>What was written with one key can only be read with the same key.</summary>
public sealed class EncryptionSettings
{
    public const int KeyLength = 32;

    public string KeyText { get; init; } = ";[q&4r!K;m@]P37vB&2ws8H-{5.L62Nx";
}
