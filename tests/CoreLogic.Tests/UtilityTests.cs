using System.Security.Cryptography;
using Movra.Logic;

namespace Movra.Tests;

public class UtilityTests
{
    [Theory]
    [InlineData("anna.b-c+d_e@fire-side.example", true)]
    [InlineData("a@b.co", true)]
    [InlineData("a..b@c.com", false)]
    [InlineData("-a@b.com", false)]
    [InlineData("a@-b.com", false)]
    [InlineData("a@b.c", false)]
    [InlineData("a@b.abcdefghijklmnopq", true)]
    [InlineData("a@b.abcdefghijklmnopqr", false)]
    [InlineData("a.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa.aa!", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void Addresses_are_checked(string? email, bool isValid) => Assert.Equal(isValid, StringValider.IsValidEmailAdress(email));

    [Fact]
    public void Angles_are_read_from_whole_degrees()
    {
        Assert.Equal(-0.5f, MathHelper_core.CheapSinDeg(-30), 6);
        Assert.Equal(1, MathHelper_core.CheapCosDeg(720));
        Assert.Equal(MathHelper_core.CheapSinDeg(359), MathHelper_core.CheapSinDeg(359.9f));
        Assert.Equal(0, MathHelper_core.CheapSinDeg(float.NegativeInfinity));
        Assert.InRange(MathHelper_core.ClampDeg(-1e12f), 0, 359.9999f);
        Assert.Equal("-2.287733E+07", MathHelper_core.CheapTanDeg(90).ToString("G7"));
        Assert.Equal("-8.742278E-08", MathHelper_core.CheapSinDeg(180).ToString("G7"));
    }

    [Fact]
    public void Texts_survive_packing_and_encryption()
    {
        const string text = "Ogień gaśnie 🔥 + wood";
        Assert.Equal(text, StringZipper_core.Unzip(StringZipper_core.Zip(text)));
        Assert.Equal(text, AES.Decrypt(AES.Encrypt(text, "pass"), "pass"));
        Assert.Equal(text, AES.Decrypt(AES.Encrypt(text, "pass", "another salt").Replace('+', ' '), "pass", "another salt"));
        Assert.ThrowsAny<CryptographicException>(() => AES.Decrypt(AES.Encrypt(text, "pass"), "other"));
    }

    [Fact]
    public void The_simple_json_splits_on_structure_only()
    {
        var entries = Extensions.FromJsonToDictionary("""{"a":1,"b":[2,{"c":3}],"key_BA":bytearrstart1,2}bytearraystop}""");
        Assert.Equal(new() { ["\"a\""] = "1", ["\"b\""] = """[2,{"c":3}]""", ["key"] = "1,2}" }, entries);
        entries = Extensions.FromJsonToDictionary("""{"key_BA":bytearrstart,bytearraystop,"a":1}""");
        Assert.Equal(new() { ["\"a\""] = "1", ["key"] = "," }, entries);
        Assert.Empty(Extensions.FromJsonToDictionary(""));
        Assert.Equal(["[1,2]", "[3]"], Extensions.FromJsonToStringList("[[1,2],[3]]"));
        Assert.Single(DeveloperLog.During(() => Assert.Empty(Extensions.FromJsonToDictionary("{no entry}"))));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    public void A_list_with_an_open_array_has_all_elements_in_its_first_places(int count)
    {
        var list = Enumerable.Range(0, count).ToBetterList();
        Assert.Equal(Enumerable.Range(0, count), list.buffer.Take(list.size));
    }

    [Fact]
    public void Only_enumerations_can_be_offered_as_flags()
    {
        var attribute = new SingleEnumFlagSelectAttribute { EnumType = typeof(string) };
        Assert.False(attribute.IsValid);
        attribute.EnumType = typeof(DebugLogType);
        Assert.True(attribute.IsValid);
    }
}
