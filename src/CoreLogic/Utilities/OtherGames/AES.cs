/*
 * Encrypts and decrypts texts with AES in CBC mode, under a key derived from a password. The
 * string overloads convert to and from UTF-8 and Base64 and leave the work to the byte overloads,
 * which share CreateCipher and VectorBytes. A text can be read back only with the password, salt
 * and vector that it was encrypted with.
 */
using System.Security.Cryptography;
using System.Text;

namespace Movra.Logic;

/// <summary>Encrypts short texts with a pass phrase. Secrets that stay on the device belong in the system's credential store.</summary>
public static class AES
{
    /// <summary>
    /// 32 bytes select AES-256. Another length or number of iterations gives another key, and texts
    /// encrypted before could no longer be read.
    /// </summary>
    const int KeyBytes = 32;
    const int Iterations = 1000;

    static readonly byte[] defaultSalt = Encoding.UTF8.GetBytes(BuildSettings.Get("TextCipherSalt"));
    static readonly byte[] defaultInitialVector = Encoding.UTF8.GetBytes(BuildSettings.Get("TextCipherInitialVector"));

    public static string Encrypt(string plainText, string password, string? salt = null, string? initialVector = null) =>
        Convert.ToBase64String(EncryptToBytes(plainText, password, salt, initialVector));

    public static byte[] EncryptToBytes(string plainText, string password, string? salt = null, string? initialVector = null) =>
        EncryptToBytes(Encoding.UTF8.GetBytes(plainText), password, salt, initialVector);

    /// <summary>
    /// The default padding fills up to whole blocks of 16 bytes and adds a full block when nothing
    /// is missing: 16 bytes become 32.
    /// </summary>
    public static byte[] EncryptToBytes(byte[] plainText, string password, string? salt = null, string? initialVector = null)
    {
        using var aes = CreateCipher(password, salt);
        return aes.EncryptCbc(plainText, VectorBytes(initialVector));
    }

    /// <summary>Also reads texts whose plus signs became blanks on the way.</summary>
    public static string Decrypt(string cipherText, string password, string? salt = null, string? initialVector = null) =>
        Decrypt(Convert.FromBase64String(cipherText.Replace(' ', '+')), password, salt, initialVector).TrimEnd('\0');

    public static string Decrypt(byte[] cipherText, string password, string? salt = null, string? initialVector = null)
    {
        using var aes = CreateCipher(password, salt);
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipherText, VectorBytes(initialVector)));
    }

    /// <summary>
    /// The caller owns the cipher and has to dispose of it.
    /// </summary>
    static Aes CreateCipher(string password, string? salt)
    {
        var saltBytes = string.IsNullOrEmpty(salt) ? defaultSalt : Encoding.UTF8.GetBytes(salt);
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(password, saltBytes, Iterations, HashAlgorithmName.SHA1, KeyBytes);
        return aes;
    }

    /// <summary>
    /// The vector has to be 16 bytes long in UTF-8, the block size of AES, or the CBC calls throw.
    /// </summary>
    static byte[] VectorBytes(string? initialVector) =>
        string.IsNullOrEmpty(initialVector) ? defaultInitialVector : Encoding.UTF8.GetBytes(initialVector);
}
